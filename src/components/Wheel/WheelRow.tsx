/*
 * Lays out its wheels in a centred row of limited width, with a coloured band behind their middle
 * rows.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { WHEEL_COLUMN, WHEEL_ROW_HEIGHT } from './wheelSize'

/** Shows several wheels side by side and highlights their selected items. */
export function WheelRow({ children }: { children: ReactNode }) {
  // The band comes first, so that the wheels are drawn on top of it.
  return (
    <View style={styles.row}>
      <View style={styles.band} />
      {children}
    </View>
  )
}

/**
 * The band has no `top`, so `alignItems` centres it vertically. Its height matches the default row
 * height of a wheel.
 */
const styles = StyleSheet.create({
  row: {
    ...WHEEL_COLUMN,
    flexDirection: 'row',
    alignItems: 'center',
  },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: WHEEL_ROW_HEIGHT,
    borderRadius: SPACING.SPACING_10,
    backgroundColor: COLORS.NEUTRAL10,
  },
})
