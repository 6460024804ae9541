import { COLORS } from '@/core/constants'
import { BUBBLE_STYLE, MESSAGE } from '@/feature/Chat/list/messageSizes'

/** The style of the white box around a card that has no text above it. */
export const cardBoxStyle = {
  ...BUBBLE_STYLE,
  alignSelf: 'stretch',
  borderRadius: MESSAGE.BORDER_RADIUS_TRANSACTION,
  backgroundColor: COLORS.NEUTRAL0,
} as const
