import { normalize } from '@/core/constants/deviceScale'

/** The dimensions of the tab bar. The safe area of the device is added below it. */
export const TAB_BAR_SIZE = {
  HEIGHT: normalize(95),
  /** The height of the white background. The chat button is taller. */
  BAND: normalize(50),
  CHAT_BUTTON: normalize(60),
  CHAT_BUTTON_TOP: normalize(8),
} as const
