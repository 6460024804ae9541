/*
 * Shows the active filters as a horizontally scrolling row of removable chips. The type of the
 * selected account profile decides the layout: a group gets its chips sorted into sections, with
 * members gathered under captions, while other profiles get the chips in the order in which they
 * arrive. Both layouts pass the same removal callback down, so the caller receives the pressed
 * chip either way.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { HorizontalScroll } from '@/components/HorizontalScroll/HorizontalScroll'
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

/**
 * The order here is the order in which the captioned groups appear on the screen, whatever the
 * order of the chips in filterOptions.
 */
const MEMBER_TYPES: readonly MemberChipType[] = ['paid-by', 'paid-for', 'sent-to', 'received-from']

/** The chips that follow the names of members. A group's transactions have no categories. */
const TYPES_AFTER_MEMBERS: readonly FilterChipType[] = [
  'tag',
  'sort',
  'sortGroup',
  'show-deleted-transactions',
  'show-no-longer-involved',
]

/** A row of chips below the toolbar, with the active filters and sort options. */
export function ToolBarOptions({
  filterOptions = [],
  onPressRemoveFilter,
  style,
}: ToolBarOptionsProps) {
  // In a group, a chip is drawn only if its type is date, a member type or listed in
  // TYPES_AFTER_MEMBERS. A new chip type must be added to one of these, or groups won't show it.
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'

  // The type is part of the React key because a tag and a category may share a text. A category
  // uses its code, as in "expense give", and a chip without a key uses its label, as in "tag Tết".
  const renderChips = (chips: readonly FilterChip[]) =>
    chips.map((chip) => (
      <FilterChipButton
        key={`${chip.type} ${chip.key ?? chip.label}`}
        chip={chip}
        onPress={onPressRemoveFilter}
      />
    ))

  return (
    <HorizontalScroll
      color={COLORS.PRIMARY25}
      bounces={false}
      keyboardShouldPersistTaps="handled"
      style={styles.row}
      contentContainerStyle={[styles.chips, style]}
    >
      {isGroup ? (
        <>
          {renderChips(filterOptions.filter(({ type }) => type === 'date'))}
          {MEMBER_TYPES.map((memberType) => {
            const members = filterOptions.filter(({ type }) => type === memberType)
            // The comparison yields false for an empty list, which React renders as nothing, so a
            // caption never appears without members. Using the bare length would give 0, which
            // isn't valid outside a Text in React Native.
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
          {renderChips(filterOptions.filter(({ type }) => TYPES_AFTER_MEMBERS.includes(type)))}
        </>
      ) : (
        renderChips(filterOptions)
      )}
    </HorizontalScroll>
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
