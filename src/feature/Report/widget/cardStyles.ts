import type { ViewStyle } from 'react-native'
import { COLORS, DeviceScale, SPACING } from '@/core/constants'

/** Style of a card in the report. */
export const cardStyle: ViewStyle = {
  overflow: 'hidden',
  borderRadius: SPACING.SPACING_16,
  backgroundColor: COLORS.NEUTRAL0,
  boxShadow: '0 1px 4px rgba(31, 41, 51, 0.06)',
}

/** On a phone, the card spans the full width, without rounded corners or a shadow. */
export const wideCardStyle: ViewStyle = DeviceScale.isTablet()
  ? cardStyle
  : { backgroundColor: COLORS.NEUTRAL0 }
