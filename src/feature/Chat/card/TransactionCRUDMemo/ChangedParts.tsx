/*
 * Picks the sections that an edit needs and stacks them in a fixed order: amount, tags, jars,
 * shares, recipient. The choice rests on both `summary` and a direct comparison of the old and new
 * transaction, so an edit can show several sections or none.
 */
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
  /**
   * `hasNewJars` is not enough by itself: `isJarSplitChanged` must agree. `hasNewRecipient` also
   * needs a recipient on both sides, since the row leads from the old one to the new one.
   * `hasNewShares` hides the separate amount, which would otherwise appear twice.
   */
  summary: ReturnType<typeof tellOf>
  isFocus: boolean
}

/** Shows the old and new values of what was changed. The transaction below them only has the new values. */
export function ChangedParts({ change, summary, isFocus }: ChangedPartsProps) {
  const { t } = useTranslate()
  const { before, after } = change
  // Read before rendering, so that an empty list leaves out the whole section, including its
  // title.
  const tags = changedTags(change)

  return (
    <>
      {/* `ChangedShares` includes the amount of a bill. */}
      {!summary.hasNewShares && isAmountChanged(change) && (
        <Section isFocus={isFocus}>
          <ChangedAmount {...change} />
        </Section>
      )}
      {tags.length > 0 && (
        <Section title={t('messagesReply.yourTags')} isFocus={isFocus}>
          <ChangedTags tags={tags} />
        </Section>
      )}
      {summary.hasNewJars && isJarSplitChanged(change) && (
        <Section title={t('messagesReply.jarBudgeting')} isFocus={isFocus}>
          <JarSplit income={after} />
        </Section>
      )}
      {summary.hasNewShares && (
        <Section isFocus={isFocus}>
          <ChangedShares {...change} />
        </Section>
      )}
      {summary.hasNewRecipient && before.recipient && after.recipient && (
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
