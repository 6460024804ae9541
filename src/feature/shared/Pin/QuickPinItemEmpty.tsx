/*
 * Draws a dashed square and two short bars where a pin would have its icon and title. Screen
 * readers skip it, and the caller sets the width so that it lines up with real tiles.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { PIN_SQUARE_SIZE } from './QuickPinItem'

/** An empty slot for a quick pin. */
export const QuickPinItemEmpty = ({ width }: { width: DimensionValue }) => (
  <View aria-hidden style={[styles.tile, { width }]}>
    <View style={styles.square} />
    <View style={[styles.line, { width: normalize(48) }]} />
    <View style={[styles.line, { width: normalize(32) }]} />
  </View>
)

/**
 * Square size, corner radius, gap and vertical padding match QuickPinItem, so change them in both
 * places.
 */
const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: SPACING.SPACING_6, paddingVertical: SPACING.SPACING_8 },
  square: {
    width: PIN_SQUARE_SIZE,
    height: PIN_SQUARE_SIZE,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.NEUTRAL30,
    borderRadius: SPACING.SPACING_12,
  },
  line: {
    height: SPACING.SPACING_8,
    borderRadius: SPACING.SPACING_4,
    backgroundColor: COLORS.NEUTRAL10,
  },
})
