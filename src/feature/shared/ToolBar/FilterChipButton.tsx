import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Chip } from '@/components/Chip/Chip'
import { COLORS, normalize } from '@/core/constants'
import { isInactiveMember } from '@/core/constants/memberStates'
import type { FilterChip } from './filterChips'

interface FilterChipButtonProps {
  chip: FilterChip
  onPress?: (chip: FilterChip) => void
  style?: StyleProp<ViewStyle>
}

/** A chip for an active filter. Pressing the chip removes the filter. */
export const FilterChipButton = ({ chip, onPress, style }: FilterChipButtonProps) => (
  <Chip
    isRemovable
    look="primary"
    label={chip.label}
    icon={chip.type === 'tag' ? 'tags' : undefined}
    lineThrough={isInactiveMember(chip.state)}
    onPress={() => onPress?.(chip)}
    style={[styles.chip, style]}
  />
)

const styles = StyleSheet.create({
  // The row scrolls horizontally, so it does not limit the width of its chips. Without this limit,
  // the remove icon of a long tag would be off the screen.
  chip: { maxWidth: normalize(340), borderColor: COLORS.PRIMARY80 },
})
