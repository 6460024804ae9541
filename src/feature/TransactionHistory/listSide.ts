import { CONTAINER_SIZE, DeviceScale, SPACING } from '@/core/constants'

/** Where the list begins: on a tablet where the other tabs do. */
export const LIST_SIDE = DeviceScale.isTablet()
  ? CONTAINER_SIZE.DASH_BOARD_PADDING
  : SPACING.SPACING_16
