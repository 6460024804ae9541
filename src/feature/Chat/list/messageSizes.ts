import { DeviceScale, IPAD_SCALABLE, SCALEHEIGHT, SPACING } from '@/core/constants'

const choose = (onPhone: number, onTablet: number) =>
  DeviceScale.isTablet() ? IPAD_SCALABLE(onTablet) : onPhone

/** What the chat's bubbles and cards share. */
export const MESSAGE = {
  BOT: 'Tavi Ro',
  MIN_HEIGHT: SCALEHEIGHT(4.9),
  AVATAR_SIZE: choose(SPACING.SPACING_32, 5),
  APP_BAR_HEIGHT: choose(SCALEHEIGHT(7), 8.5),
  CHAT_SPACING: choose(8, 1),
  THREAD_AVATAR: choose(28, 4),
  /** Below the newest message. */
  LAST_MESSAGE_SPACING: choose(100, 10),
  HEADER_BORDER_RADIUS: 20,
  BORDER_RADIUS_TRANSACTION: choose(12, 1.5),
  /** Between the blocks of a card. */
  ELEMENT_SPACING: 2,
  /** Around a message that the chat has brought into view. */
  BORDER_WIDTH: 2,
} as const

export const BUBBLE_STYLE = {
  borderRadius: choose(24, 2.5),
  paddingHorizontal: choose(16, 2),
  paddingVertical: choose(8, 1),
  minHeight: MESSAGE.MIN_HEIGHT,
  alignSelf: 'flex-start',
} as const
