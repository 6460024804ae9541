import type { ReactNode } from 'react'
import { type DimensionValue, StyleSheet, View } from 'react-native'
import { COLORS } from '@/core/constants/colors'
import DeviceScale, { SPACING } from '@/core/constants/deviceScale'
import { Shimmer } from './Shimmer'

interface SkeletonPageProps {
  /** The width on tablets, where most pages are a centred column. */
  tabletWidth?: DimensionValue
  backgroundColor?: string
  children: ReactNode
}

/** The placeholder of a whole screen. Shapes that do not fit are cut off at the bottom. */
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
