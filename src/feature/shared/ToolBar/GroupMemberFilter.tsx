/*
 * Draws one member filter as a caption followed by a removable chip for each member. The type
 * selects a translation key from a fixed table, and the translated caption serves both as visible
 * text and as the accessibility label of the group. A press hands the member's chip unchanged to
 * the caller, which has to work out the new filters and pass a shorter list back in.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { SPACING } from '@/core/constants'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import { FilterChipButton } from './FilterChipButton'
import type { FilterChip, MemberChipType } from './filterChips'

interface GroupMemberFilterProps {
  type: MemberChipType
  /** The members in this filter. */
  filterData: readonly FilterChip[]
  onPressRemoveFilter?: (chip: FilterChip) => void
}

/**
 * The Record type makes the compiler demand a caption for each member chip type, so extending
 * MemberChipType fails to build until a translation key is added here.
 */
const CAPTIONS: Record<MemberChipType, TranslationKey> = {
  'paid-by': 'filter.paidBy',
  'paid-for': 'filter.paidFor',
  'sent-to': 'filter.sentTo',
  'received-from': 'filter.receivedFrom',
}

/** Shows the members for whom a list is filtered, after a caption such as "Paid by:". */
export function GroupMemberFilter({
  type,
  filterData,
  onPressRemoveFilter,
}: GroupMemberFilterProps) {
  const { t } = useTranslate()
  const caption = t(CAPTIONS[type])

  return (
    <View role="group" accessibilityLabel={caption} style={styles.group}>
      <Text type="body3">{`${caption}:`}</Text>
      {filterData.map((chip) => (
        <FilterChipButton key={chip.userId} chip={chip} onPress={onPressRemoveFilter} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_8 },
})
