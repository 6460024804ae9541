import type { ReactNode } from 'react'
import { type DimensionValue, StyleSheet, View } from 'react-native'
import { COLORS } from '@/core/constants/colors'
import DeviceScale, { SPACING } from '@/core/constants/deviceScale'
import { Shimmer } from './Shimmer'

interface SkeletonPageProps {
  /** The width of the placeholder on tablets, where most screens are a centred column. */
  tabletWidth?: DimensionValue
  backgroundColor?: string
  children: ReactNode
}

/**
 * Grey shapes that replace a whole screen while it is loading. Shapes that do not fit on the screen are cut
 * off.
 */
export function SkeletonPage({
  tabletWidth = '50%',
  backgroundColor = COLORS.NEUTRAL10,
  children,
}: SkeletonPageProps) {
  return (
    <View style={[styles.page, { backgroundColor }]}>
      <Shimmer style={[styles.column, isTablet && { width: tabletWidth }]}>{children}</Shimmer>
    </View>
  )
}

const isTablet = DeviceScale.isTablet()

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', overflow: 'hidden' },
  column: { width: '100%', gap: SPACING.SPACING_8, padding: SPACING.SPACING_16 },
})
