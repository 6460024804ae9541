import type { ViewStyle } from 'react-native'
import { CONTAINER_SIZE, DeviceScale, normalize, SPACING } from '@/core/constants'

/** Limits the width of the cards, to keep amounts close to their labels in a wide window. */
export const columnStyle: ViewStyle = {
  alignSelf: 'center',
  width: '100%',
  maxWidth: normalize(720),
}

/** Horizontal margin of the cards. */
export const SIDE_MARGIN = DeviceScale.isTablet()
  ? CONTAINER_SIZE.DASH_BOARD_PADDING
  : SPACING.SPACING_16
