import { CONTAINER_SIZE, DeviceScale, SPACING } from '@/core/constants'

/** Left margin of the list. On a tablet, it matches the other tabs. */
export const LIST_MARGIN = DeviceScale.isTablet()
  ? CONTAINER_SIZE.DASH_BOARD_PADDING
  : SPACING.SPACING_16
