import type { ViewStyle } from 'react-native'
import { CONTAINER_SIZE, DeviceScale, normalize, SPACING } from '@/core/constants'

/** The column of the cards: in a wide window an amount stays near what it is for. */
export const column: ViewStyle = { alignSelf: 'center', width: '100%', maxWidth: normalize(720) }

/** On both sides of the cards. */
export const MARGIN = DeviceScale.isTablet()
  ? CONTAINER_SIZE.DASH_BOARD_PADDING
  : SPACING.SPACING_16
