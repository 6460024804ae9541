import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import { WHEEL_ROW } from './wheelSize'

/** Wheels side by side, with one band behind what they show. */
export function WheelRow({ children }: { children: ReactNode }) {
  return (
    <View style={styles.row}>
      <View style={styles.band} />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: normalize(440),
  },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: WHEEL_ROW,
    borderRadius: SPACING.SPACING_10,
    backgroundColor: COLORS.NEUTRAL10,
  },
})
