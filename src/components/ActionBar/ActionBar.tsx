import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { COLORS } from '@/core/constants/colors'
import { COLUMN } from '@/core/constants/columns'
import { SPACING } from '@/core/constants/deviceScale'

/** A white bar that keeps a screen's only button at the bottom. */
export function ActionBar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets()

  return (
    <View style={[styles.bar, { paddingBottom: bottom + SPACING.SPACING_4 }]}>
      <View style={styles.column}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    paddingTop: SPACING.SPACING_4,
    paddingHorizontal: SPACING.SPACING_16,
    backgroundColor: COLORS.NEUTRAL0,
    shadowColor: COLORS.NEUTRAL100,
    shadowOffset: { width: 0, height: -2 },
    shadowOpacity: 0.08,
    shadowRadius: 8,
    elevation: 8,
  },
  column: COLUMN.PAGE,
})
