import { DeviceScale, IPAD_SCALABLE, SCALEWIDTH } from '@/core/constants'

const IS_TABLET = DeviceScale.isTablet()

/** The maximum height of the text field. A longer text scrolls. */
export const MAX_COMPOSER_HEIGHT = 106

export const MIN_COMPOSER_HEIGHT = IS_TABLET ? IPAD_SCALABLE(5) : 44

/** The size of the icons beside the text field. */
export const COMPOSER_ICON_SIZE = IS_TABLET ? IPAD_SCALABLE(3) : 25
export const COMPOSER_BUTTON_STYLE = {
  alignItems: 'center',
  justifyContent: 'center',
  width: SCALEWIDTH(12.5),
  height: MIN_COMPOSER_HEIGHT,
  // Draw the focus outline inside the buttons, because they touch the edges of the window.
  outlineOffset: -2,
} as const
