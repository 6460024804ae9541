import { CONTAINER_SIZE, DeviceScale, SPACING } from '@/core/constants'

/** Left margin of the list. On a tablet, the other tabs have the same margin. */
export const LIST_MARGIN = DeviceScale.isTablet()
  ? CONTAINER_SIZE.DASH_BOARD_PADDING
  : SPACING.SPACING_16
