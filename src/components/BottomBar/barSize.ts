import { normalize } from '@/core/constants/deviceScale'

/** The bar above the device's own bottom edge. */
export const SIZE = {
  HEIGHT: normalize(95),
  /** The white band that the tabs stand in. */
  BAND: normalize(50),
  CHAT_BUTTON: normalize(60),
  CHAT_BUTTON_TOP: normalize(8),
} as const
