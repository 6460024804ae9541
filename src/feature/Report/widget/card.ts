import type { ViewStyle } from 'react-native'
import { COLORS, DeviceScale, SPACING } from '@/core/constants'

/** A part of a report. */
export const card: ViewStyle = {
  overflow: 'hidden',
  borderRadius: SPACING.SPACING_16,
  backgroundColor: COLORS.NEUTRAL0,
  boxShadow: '0 1px 4px rgba(31, 41, 51, 0.06)',
}

/** The same as wide as a phone. */
export const wideCard: ViewStyle = DeviceScale.isTablet()
  ? card
  : { backgroundColor: COLORS.NEUTRAL0 }
