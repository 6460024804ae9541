/*
 * Renders one section for each kind of difference between two versions of a transaction. The flags
 * in `summary` come from the type of message and profile, while the helpers from
 * `transactionChange` compare the values themselves. Some sections need both to agree, so an edit
 * that touched nothing relevant adds no section.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { AvatarNameMemberItem } from './AvatarNameMemberItem'
import { ChangedAmount } from './ChangedAmount'
import { ChangedShares } from './ChangedShares'
import { ChangedTags } from './ChangedTags'
import { ChangeSection } from './ChangeSection'
import { JarSplit } from './JarSplit'
import {
  getChangedTags,
  type getChangeSummary,
  isAmountChanged,
  isJarSplitChanged,
  type TransactionChange,
} from './transactionChange'

interface TransactionChangeDetailsProps {
  /**
   * Both versions are required, so a new transaction, which has no `before`, cannot be passed.
   */
  change: Required<TransactionChange>
  summary: ReturnType<typeof getChangeSummary>
  isFocus: boolean
}

/**
 * Shows the old and new values of an edited transaction. The card of the transaction below only
 * shows the new ones.
 */
export function TransactionChangeDetails({
  change,
  summary,
  isFocus,
}: TransactionChangeDetailsProps) {
  const { t } = useTranslate()
  const { before, after } = change
  // Empty if the tags are the same in another order, which hides the section.
  const tags = getChangedTags(change)

  // If a group bill goes from 100 to 150, `hasNewShares` is set and the shares replace the amount
  // section. If only its currency changes, that flag stays off for a plain edit and the amount
  // section appears. The jars get only `after`, so their old split is not shown.
  return (
    <>
      {/* `ChangedShares` includes the amount of a bill. */}
      {!summary.hasNewShares && isAmountChanged(change) && (
        <ChangeSection isFocus={isFocus}>
          <ChangedAmount {...change} />
        </ChangeSection>
      )}
      {tags.length > 0 && (
        <ChangeSection title={t('messagesReply.yourTags')} isFocus={isFocus}>
          <ChangedTags tags={tags} />
        </ChangeSection>
      )}
      {summary.hasNewJars && isJarSplitChanged(change) && (
        <ChangeSection title={t('messagesReply.jarBudgeting')} isFocus={isFocus}>
          <JarSplit income={after} />
        </ChangeSection>
      )}
      {summary.hasNewShares && (
        <ChangeSection isFocus={isFocus}>
          <ChangedShares {...change} />
        </ChangeSection>
      )}
      {summary.hasNewRecipient && before.recipient && after.recipient && (
        <ChangeSection isFocus={isFocus}>
          <View style={styles.recipients}>
            <AvatarNameMemberItem member={before.recipient} isEditedMember />
            <Icon name="arrow_right" size={SPACING.SPACING_20} />
            <AvatarNameMemberItem member={after.recipient} />
          </View>
        </ChangeSection>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  recipients: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_12 },
})
