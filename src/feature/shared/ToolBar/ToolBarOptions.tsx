import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { SideScroll } from '@/components/SideScroll/SideScroll'
import { COLORS, SPACING } from '@/core/constants'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { FilterChipButton } from './FilterChipButton'
import type { FilterChip, FilterChipType, MemberChipType } from './filterChips'
import { GroupMemberFilter } from './GroupMemberFilter'

export interface ToolBarOptionsProps {
  filterOptions?: readonly FilterChip[]
  onPressRemoveFilter?: (chip: FilterChip) => void
  style?: StyleProp<ViewStyle>
}

const MEMBER_TYPES: readonly MemberChipType[] = ['paid-by', 'paid-for', 'sent-to', 'received-from']

/** A group's transactions have no categories. */
const AFTER_MEMBERS: readonly FilterChipType[] = [
  'tag',
  'sort',
  'sortGroup',
  'show-deleted-transactions',
  'show-no-longer-involved',
]

/** What narrows the list down, under the bar. */
export function ToolBarOptions({
  filterOptions = [],
  onPressRemoveFilter,
  style,
}: ToolBarOptionsProps) {
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'

  const draw = (chips: readonly FilterChip[]) =>
    chips.map((chip) => (
      <FilterChipButton
        key={`${chip.type} ${chip.key ?? chip.label}`}
        chip={chip}
        onPress={onPressRemoveFilter}
      />
    ))

  return (
    <SideScroll
      color={COLORS.PRIMARY25}
      bounces={false}
      keyboardShouldPersistTaps="handled"
      style={styles.row}
      contentContainerStyle={[styles.chips, style]}
    >
      {isGroup ? (
        <>
          {draw(filterOptions.filter(({ type }) => type === 'date'))}
          {MEMBER_TYPES.map((memberType) => {
            const members = filterOptions.filter(({ type }) => type === memberType)
            return (
              members.length > 0 && (
                <GroupMemberFilter
                  key={memberType}
                  type={memberType}
                  filterData={members}
                  onPressRemoveFilter={onPressRemoveFilter}
                />
              )
            )
          })}
          {draw(filterOptions.filter(({ type }) => AFTER_MEMBERS.includes(type)))}
        </>
      ) : (
        draw(filterOptions)
      )}
    </SideScroll>
  )
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0, backgroundColor: COLORS.PRIMARY25 },
  chips: {
    alignItems: 'center',
    gap: SPACING.SPACING_8,
    paddingVertical: SPACING.SPACING_8,
    paddingHorizontal: SPACING.SPACING_16,
  },
})
