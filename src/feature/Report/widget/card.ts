import type { ViewStyle } from 'react-native'
import { COLORS } from '@/core/constants/colors'
import DeviceScale, { SPACING } from '@/core/constants/deviceScale'

/** Each part of a report. On a phone it takes the whole width. */
export const card: ViewStyle = {
  overflow: 'hidden',
  backgroundColor: COLORS.NEUTRAL0,
  ...(DeviceScale.isTablet() && {
    borderRadius: SPACING.SPACING_16,
    boxShadow: '0 1px 4px rgba(31, 41, 51, 0.06)',
  }),
}
