import { normalize } from '@/core/constants/deviceScale'

/** The dimensions of the tab bar, without the safe area below it. */
export const TAB_BAR_SIZE = {
  HEIGHT: normalize(95),
  /** The white band behind the tabs. */
  BAND: normalize(50),
  CHAT_BUTTON: normalize(60),
  CHAT_BUTTON_TOP: normalize(8),
} as const
