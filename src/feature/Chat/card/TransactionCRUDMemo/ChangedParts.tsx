import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { AvatarNameMemberItem } from './AvatarNameMemberItem'
import { ChangedAmount } from './ChangedAmount'
import { ChangedShares } from './ChangedShares'
import { ChangedTags } from './ChangedTags'
import { JarSplit } from './JarSplit'
import { Section } from './Section'
import {
  type Change,
  changedTags,
  isAmountChanged,
  isJarSplitChanged,
  type tellOf,
} from './whatChanged'

interface ChangedPartsProps {
  change: Required<Change>
  told: ReturnType<typeof tellOf>
  isFocus: boolean
}

/** What is other than before: the transaction itself, which stands below, does not tell. */
export function ChangedParts({ change, told, isFocus }: ChangedPartsProps) {
  const { t } = useTranslate()
  const { before, after } = change
  const tags = changedTags(change)

  return (
    <>
      {/* A bill shows its amount with the shares of its members. */}
      {!told.hasNewShares && isAmountChanged(change) && (
        <Section isFocus={isFocus}>
          <ChangedAmount {...change} />
        </Section>
      )}
      {tags.length > 0 && (
        <Section title={t('messagesReply.yourTags')} isFocus={isFocus}>
          <ChangedTags tags={tags} />
        </Section>
      )}
      {told.hasNewJars && isJarSplitChanged(change) && (
        <Section title={t('messagesReply.jarBudgeting')} isFocus={isFocus}>
          <JarSplit income={after} />
        </Section>
      )}
      {told.hasNewShares && (
        <Section isFocus={isFocus}>
          <ChangedShares {...change} />
        </Section>
      )}
      {told.hasNewRecipient && before.recipient && after.recipient && (
        <Section isFocus={isFocus}>
          <View style={styles.recipients}>
            <AvatarNameMemberItem member={before.recipient} isEditedMember />
            <Icon name="arrow_right" size={SPACING.SPACING_20} />
            <AvatarNameMemberItem member={after.recipient} />
          </View>
        </Section>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  recipients: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_12 },
})
