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
import { SuggestedTag } from './SuggestedTag'
import { findTagError, formatTag } from './tagRules'
import { useRenderedItemCount } from './useRenderedItemCount'
import { useSuggestedTags } from './useSuggestedTags'

const MAX_TAG_LENGTH = 100

type Tags = readonly string[]

interface AddTagsProps {
  /** The names of the added tags. */
  tagsAdded: Tags
  /** Called with a function that changes the current tags, for example by adding one. */
  onAddTags: (change: (tags: Tags) => Tags) => void
  /**
   * Called with the typed text until the user confirms it as a tag. Before saving the form, pass
   * the text to `addTypedTag`.
   */
  onTypeTag: (text: string) => void
  isIncome?: boolean
  isSendMoney?: boolean
  /** Whether this step of the form is visible. The form renders all steps in advance. */
  isShown?: boolean
}

/** The step of a transaction form in which the user types tags or selects suggested ones. */
export const AddTags = memo(function AddTags({
  tagsAdded,
  onAddTags,
  onTypeTag,
  isIncome = false,
  isSendMoney = false,
  isShown = true,
}: AddTagsProps) {
  const { t } = useTranslate()
  const [typedText, setTypedText] = useState<string>()
  const [error, setError] = useState<LabelKey>('')
  const hasError = error !== ''
  const { suggestions, isLoading } = useSuggestedTags({
    isIncome,
    isSendMoney,
    tagsAdded,
    typedText,
    hasError,
    isShown,
  })
  const { count: visibleCount, onScroll } = useRenderedItemCount(
    suggestions.length,
    typedText ?? '',
  )

  const changeText = (text: string) => {
    setTypedText(text)
    onTypeTag(text)
    setError('')
  }

  const addTag = (tag: string) => {
    animateNextLayout()
    onAddTags((tags) => (tags.includes(tag) ? tags : [...tags, tag]))
  }

  const addTypedTag = () => {
    if (!typedText) return
    const tag = formatTag(typedText)
    const newError = findTagError(tag, tagsAdded)
    setError(newError)
    if (newError) return
    addTag(tag)
    changeText('')
  }

  const addSuggestedTag = (name: string) => {
    // The typed text was only a search for the suggested tag, so remove it.
    onTypeTag('')
    const tag = formatTag(name)
    if (tagsAdded.includes(tag)) {
      setError('error.existedTag')
    } else {
      setError('')
      addTag(tag)
    }
  }

  const removeTag = (removedTag: string) => {
    animateNextLayout()
    onAddTags((tags) => tags.filter((tag) => tag !== removedTag))
  }

  return (
    <Form style={styles.step} onScroll={onScroll}>
      <Input
        label={t('transactionCRUD.addTags')}
        placeholder={t('transactionCRUD.placeholderAddTags')}
        leftIcon="tags"
        maxLength={MAX_TAG_LENGTH}
        value={typedText ?? ''}
        onChangeText={changeText}
        clearValue={() => changeText('')}
        onFocus={() => setError('')}
        error={hasError}
        errorMessage={t(error)}
        returnKeyType="done"
        // Keep the keyboard open for the next tag. If the field is empty, the Enter key closes the
        // keyboard.
        blurOnSubmit={!typedText}
        onSubmitEditing={addTypedTag}
        RightAction={
          <Touchable
            accessibilityLabel={t('transactionCRUD.addTags')}
            hitSlop={RIGHT_ACTION_MARGIN}
            onPress={addTypedTag}
          >
            <Icon name="add" size={SPACING.SPACING_20} color={COLORS.NEUTRAL60} />
          </Touchable>
        }
        style={styles.field}
      />
      {tagsAdded.length > 0 && (
        <View style={[styles.chips, styles.added]}>
          {[...new Set(tagsAdded)].map((tag) => (
            <Chip key={tag} isRemovable look="primary" label={tag} onPress={() => removeTag(tag)} />
          ))}
        </View>
      )}
      {(isLoading || suggestions.length > 0) && (
        <View style={styles.box}>
          <Text type="label" color={COLORS.NEUTRAL50}>
            {t('transactionCRUD.suggestTags')}
          </Text>
          {isLoading ? (
            <Skeleton.Tags />
          ) : (
            <View style={styles.chips}>
              {suggestions.slice(0, visibleCount).map(({ name }) => (
                <SuggestedTag key={name} name={name} onPress={addSuggestedTag} />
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
  /** Leaves space for an error message below the field. */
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
