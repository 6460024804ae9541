/*
 * Draws a labelled field that shows the selected period on one line and passes presses to its
 * caller. It holds no state, because the text arrives already formatted and the callback decides
 * what opens.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { INPUT_HEIGHT } from '@/components/Input/inputHeight'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'

interface DateRangePickerButtonProps {
  label: string
  /**
   * Empty while no period is selected.
   */
  dateRangeLabel: string
  onOpenDateRange: () => void
}

export function DateRangePickerButton({
  label,
  dateRangeLabel,
  onOpenDateRange,
}: DateRangePickerButtonProps) {
  // The accessibility label joins both texts, as in "Period: Today".
  return (
    <View style={styles.group}>
      <Text type="subhead">{label}</Text>
      <Touchable
        accessibilityLabel={`${label}: ${dateRangeLabel}`}
        onPress={onOpenDateRange}
        style={styles.field}
      >
        <Text type="body1" numberOfLines={1} style={styles.text}>
          {dateRangeLabel}
        </Text>
        <Icon name="calendar" size={SPACING.SPACING_20} />
      </Touchable>
    </View>
  )
}

/**
 * The text takes the width that the icon leaves, which keeps the icon at the right end.
 */
const styles = StyleSheet.create({
  group: { gap: SPACING.SPACING_8 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_8,
    height: INPUT_HEIGHT,
    paddingHorizontal: SPACING.SPACING_12,
    borderWidth: 1,
    borderRadius: SPACING.SPACING_12,
    borderColor: COLORS.NEUTRAL20,
  },
  text: { flex: 1 },
})
