import { DeviceScale, IPAD_SCALABLE, SCALEHEIGHT, SPACING } from '@/core/constants'

const getSize = (onPhone: number, onTablet: number) =>
  DeviceScale.isTablet() ? IPAD_SCALABLE(onTablet) : onPhone

/** The sizes that the bubbles and cards of the chat share. */
export const MESSAGE = {
  BOT: 'Tavi Ro',
  MIN_HEIGHT: SCALEHEIGHT(4.9),
  AVATAR_SIZE: getSize(SPACING.SPACING_32, 5),
  APP_BAR_HEIGHT: getSize(SCALEHEIGHT(7), 8.5),
  CHAT_SPACING: getSize(8, 1),
  THREAD_AVATAR: getSize(28, 4),
  /** The space below the newest message. */
  LAST_MESSAGE_SPACING: getSize(100, 10),
  HEADER_BORDER_RADIUS: 20,
  BORDER_RADIUS_TRANSACTION: getSize(12, 1.5),
  /** The space between the blocks of a card. */
  ELEMENT_SPACING: 2,
  /** The border that highlights a message after the user returns from its thread. */
  BORDER_WIDTH: 2,
} as const

export const BUBBLE_STYLE = {
  borderRadius: getSize(24, 2.5),
  paddingHorizontal: getSize(16, 2),
  paddingVertical: getSize(8, 1),
  minHeight: MESSAGE.MIN_HEIGHT,
  alignSelf: 'flex-start',
} as const
