/*
 * Draws a pressable row with a password icon in a tinted tile, a label and a chevron, and passes
 * presses on to its caller.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'

interface ButtonItemProps {
  label: string
  onPress: () => void
}

export function ButtonItem({ label, onPress }: ButtonItemProps) {
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <View style={styles.tile}>
        <Icon name="password" size={SPACING.SPACING_18} color={COLORS.NEUTRAL50} />
      </View>
      <Text type="body1" style={styles.label}>
        {label}
      </Text>
      <Icon name="chevron_right" size={SPACING.SPACING_20} color={COLORS.NEUTRAL40} />
    </Touchable>
  )
}

/**
 * The label's `flex: 1` takes the width that the tile and the chevron leave over. This keeps the
 * chevron at the right edge, however short the label is.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_12,
    padding: SPACING.SPACING_12,
    borderRadius: SPACING.SPACING_12,
    backgroundColor: COLORS.NEUTRAL0,
  },
  tile: {
    padding: SPACING.SPACING_8,
    borderRadius: SPACING.SPACING_8,
    backgroundColor: COLORS.NEUTRAL10,
  },
  label: { flex: 1 },
})
