import { COLORS } from '@/core/constants/colors'
import { SCALEWIDTH } from '@/core/constants/deviceScale'
import { BUBBLE_STYLE, MESSAGE } from '@/feature/Chat/list/messageSizes'

/** The white box of a card that says its text itself. */
export const cardBox = {
  ...BUBBLE_STYLE,
  alignSelf: 'stretch',
  borderRadius: MESSAGE.BORDER_RADIUS_TRANSACTION,
  backgroundColor: COLORS.NEUTRAL0,
} as const

/** A card with a table or a chart is as wide in the main chat, where a message takes the width of its text. */
export const wideCard = { alignSelf: 'stretch', minWidth: SCALEWIDTH(80) } as const
