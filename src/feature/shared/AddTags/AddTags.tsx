import { memo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Chip } from '@/components/Chip/Chip'
import { Form } from '@/components/Form/Form'
import { Icon } from '@/components/Icon/Icon'
import { Input, RIGHT_ACTION_MARGIN } from '@/components/Input/Input'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import type { LabelKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import { deepEqual } from '@/core/utils/deepEqual'
import { ProposedTag } from './ProposedTag'
import { findTagError, formatTag } from './tagRules'
import { useGrowingCount } from './useGrowingCount'
import { useProposals } from './useProposals'

const MAX_LENGTH = 100

type Tags = readonly string[]

interface AddTagsProps {
  /** Their names. */
  tagsAdded: Tags
  /** Receives what makes the new list of the owner's present one. */
  onAddTags: (change: (tags: Tags) => Tags) => void
  /** Receives what is typed and not yet confirmed; `withTypedTag` makes a tag of it when all is saved. */
  onTypeTag: (text: string) => void
  isIncome?: boolean
  /** Money goes to a member of the group. */
  isSendMoney?: boolean
  /** A form builds its steps before they are reached. */
  isShown?: boolean
}

/** The step in which a transaction gets its tags, typed or chosen. */
export const AddTags = memo(function AddTags({
  tagsAdded,
  onAddTags,
  onTypeTag,
  isIncome = false,
  isSendMoney = false,
  isShown = true,
}: AddTagsProps) {
  const { t } = useTranslate()
  const [typed, setTyped] = useState<string>()
  const [error, setError] = useState<LabelKey>('')
  const isRefused = error !== ''
  const { proposals, isLoading } = useProposals({
    isIncome,
    isSendMoney,
    tagsAdded,
    typed,
    isRefused,
    isShown,
  })
  const { count, onScroll } = useGrowingCount(proposals.length, typed ?? '')

  const type = (text: string) => {
    setTyped(text)
    onTypeTag(text)
    setError('')
  }

  const add = (tag: string) => {
    animateNextLayout()
    onAddTags((tags) => (tags.includes(tag) ? tags : [...tags, tag]))
  }

  const addTyped = () => {
    if (!typed) return
    const tag = formatTag(typed)
    const found = findTagError(tag, tagsAdded)
    setError(found)
    if (found) return
    add(tag)
    type('')
  }

  const addProposed = (name: string) => {
    // What is typed has only served to find it.
    onTypeTag('')
    const tag = formatTag(name)
    if (tagsAdded.includes(tag)) {
      setError('error.existedTag')
    } else {
      setError('')
      add(tag)
    }
  }

  const remove = (removed: string) => {
    animateNextLayout()
    onAddTags((tags) => tags.filter((tag) => tag !== removed))
  }

  return (
    <Form style={styles.step} onScroll={onScroll}>
      <Input
        label={t('transactionCRUD.addTags')}
        placeholder={t('transactionCRUD.placeholderAddTags')}
        leftIcon="tags"
        maxLength={MAX_LENGTH}
        value={typed ?? ''}
        onChangeText={type}
        clearValue={() => type('')}
        onFocus={() => setError('')}
        error={isRefused}
        errorMessage={t(error)}
        returnKeyType="done"
        // So that the next tag can be typed at once; with nothing typed the key closes the keyboard.
        blurOnSubmit={!typed}
        onSubmitEditing={addTyped}
        RightAction={
          <Touchable
            accessibilityLabel={t('transactionCRUD.addTags')}
            hitSlop={RIGHT_ACTION_MARGIN}
            onPress={addTyped}
          >
            <Icon name="add" size={SPACING.SPACING_20} color={COLORS.NEUTRAL60} />
          </Touchable>
        }
        style={styles.field}
      />
      {tagsAdded.length > 0 && (
        <View style={[styles.chips, styles.added]}>
          {[...new Set(tagsAdded)].map((tag) => (
            <Chip key={tag} isRemovable look="primary" label={tag} onPress={() => remove(tag)} />
          ))}
        </View>
      )}
      {(isLoading || proposals.length > 0) && (
        <View style={styles.box}>
          <Text type="label" color={COLORS.NEUTRAL50}>
            {t('transactionCRUD.suggestTags')}
          </Text>
          {isLoading ? (
            <Skeleton.Tags />
          ) : (
            <View style={styles.chips}>
              {proposals.slice(0, count).map(({ name }) => (
                <ProposedTag key={name} name={name} onPress={addProposed} />
              ))}
            </View>
          )}
        </View>
      )}
    </Form>
  )
}, deepEqual)

const styles = StyleSheet.create({
  step: { paddingVertical: SPACING.SPACING_16 },
  /** Leaves a message some room above the chips. */
  field: { marginBottom: SPACING.SPACING_20 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.SPACING_8 },
  added: { marginBottom: SPACING.SPACING_16 },
  box: {
    gap: SPACING.SPACING_12,
    padding: SPACING.SPACING_12,
    borderWidth: 1,
    borderRadius: SPACING.SPACING_12,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
})
