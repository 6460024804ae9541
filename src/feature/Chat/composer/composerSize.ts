import { DeviceScale, IPAD_SCALABLE, SCALEWIDTH } from '@/core/constants'

const IS_TABLET = DeviceScale.isTablet()

/** A longer text scrolls. */
export const MAX_COMPOSER_HEIGHT = 106

export const MIN_COMPOSER_HEIGHT = IS_TABLET ? IPAD_SCALABLE(5) : 44

/** The icons beside the composer, and the boxes that they stand in. */
export const ICON_SIZE = IS_TABLET ? IPAD_SCALABLE(3) : 25
export const BUTTON = {
  alignItems: 'center',
  justifyContent: 'center',
  width: SCALEWIDTH(12.5),
  height: MIN_COMPOSER_HEIGHT,
  // They stand at the edges of the window.
  outlineOffset: -2,
} as const
