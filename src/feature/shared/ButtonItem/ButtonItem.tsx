/*
 * Draws a pressable row with a label and a chevron at its end. The optional icon decides the look:
 * with one, a tinted tile precedes the label; without one, the row gets a border and its own
 * padding.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'
import type { IconName } from '@/core/constants/iconNames'

interface ButtonItemProps {
  /**
   * Serves as both the visible text and the accessibility label.
   */
  label: string
  /** Rows without an icon have a border instead. */
  icon?: IconName
  onPress: () => void
}

/** A row that opens another screen. */
export const ButtonItem = ({ label, icon, onPress }: ButtonItemProps) => (
  <Touchable
    accessibilityLabel={label}
    onPress={onPress}
    style={[styles.row, !icon && styles.framed]}
  >
    {icon && (
      <View style={styles.tile}>
        <Icon name={icon} size={SPACING.SPACING_18} color={COLORS.NEUTRAL50} />
      </View>
    )}
    <Text type="body1" style={styles.label}>
      {label}
    </Text>
    <Icon name="chevron_right" size={SPACING.SPACING_20} color={COLORS.NEUTRAL40} />
  </Touchable>
)

/**
 * The vertical and horizontal paddings in framed take precedence over the general padding in row.
 * The label's flex fills the free width, which keeps the chevron at the far edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_12,
    minHeight: SPACING.SPACING_56,
    padding: SPACING.SPACING_12,
    borderRadius: SPACING.SPACING_12,
    backgroundColor: COLORS.NEUTRAL0,
  },
  framed: {
    paddingVertical: SPACING.SPACING_8,
    paddingHorizontal: SPACING.SPACING_16,
    borderWidth: 1,
    borderColor: COLORS.NEUTRAL20,
  },
  tile: {
    padding: SPACING.SPACING_8,
    borderRadius: SPACING.SPACING_8,
    backgroundColor: COLORS.NEUTRAL10,
  },
  label: { flex: 1 },
})
