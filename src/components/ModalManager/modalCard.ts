import type { ViewStyle } from 'react-native'
import { COLORS } from '@/core/constants/colors'
import DeviceScale, { pxScale, SPACING } from '@/core/constants/deviceScale'

/** The white card in a modal: as wide as a phone's window allows, a column on a tablet. */
export const modalCard: ViewStyle = {
  alignSelf: 'center',
  width: DeviceScale.isTablet() ? pxScale.wp(480) : '100%',
  borderRadius: SPACING.SPACING_16,
  backgroundColor: COLORS.NEUTRAL0,
}
