/*
 * Draws a row with a label and an arrow that calls `onPress` when pressed. The label is also the
 * accessibility label of the whole row.
 */
import { StyleSheet } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'

interface SettingButtonProps {
  label: string
  onPress: () => void
}

/** Leads to another setting of the jars. */
export const SettingButton = ({ label, onPress }: SettingButtonProps) => (
  <Touchable accessibilityLabel={label} onPress={onPress} style={styles.row}>
    <Text type="body1" style={styles.label}>
      {label}
    </Text>
    <Icon name="chevron_right" size={SPACING.SPACING_20} color={COLORS.NEUTRAL40} />
  </Touchable>
)

/**
 * The label takes the free width, which keeps the arrow at the end of the row. `minHeight` instead
 * of a fixed height lets the row grow when a long label wraps.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_8,
    minHeight: SPACING.SPACING_56,
    paddingVertical: SPACING.SPACING_8,
    paddingHorizontal: SPACING.SPACING_16,
    borderWidth: 1,
    borderRadius: SPACING.SPACING_12,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
  label: { flex: 1 },
})
