import { COLORS } from '@/core/constants'
import { BUBBLE_STYLE, MESSAGE } from '@/feature/Chat/list/messageSizes'

/** The white box of a card that says its text itself. */
export const cardBox = {
  ...BUBBLE_STYLE,
  alignSelf: 'stretch',
  borderRadius: MESSAGE.BORDER_RADIUS_TRANSACTION,
  backgroundColor: COLORS.NEUTRAL0,
} as const
