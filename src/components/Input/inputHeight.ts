import DeviceScale, { IPAD_SCALABLE, normalize, SCALEHEIGHT } from '@/core/constants/deviceScale'

/** Keeps fields large enough to touch and read in a low window. */
const MIN_HEIGHT = normalize(44)

/** The height of a field's frame. */
export const INPUT_HEIGHT = DeviceScale.isTablet()
  ? IPAD_SCALABLE(6)
  : Math.max(SCALEHEIGHT(6), MIN_HEIGHT)
