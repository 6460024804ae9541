import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Chip } from '@/components/Chip/Chip'
import { COLORS, normalize } from '@/core/constants'
import { isOutOfProfile } from '@/core/constants/memberStates'
import type { FilterChip } from './filterChips'

interface FilterChipButtonProps {
  chip: FilterChip
  onPress?: (chip: FilterChip) => void
  style?: StyleProp<ViewStyle>
}

/** A filter that is in use; a press takes it away. */
export const FilterChipButton = ({ chip, onPress, style }: FilterChipButtonProps) => (
  <Chip
    isRemovable
    look="primary"
    label={chip.label}
    icon={chip.type === 'tag' ? 'tags' : undefined}
    lineThrough={isOutOfProfile(chip.state)}
    onPress={() => onPress?.(chip)}
    style={[styles.chip, style]}
  />
)

const styles = StyleSheet.create({
  // The row scrolls sideways and gives no limit: a long tag's cross would lie outside a phone.
  chip: { maxWidth: normalize(340), borderColor: COLORS.PRIMARY80 },
})
