import DeviceScale, { IPAD_SCALABLE, normalize, SCALEHEIGHT } from '@/core/constants/deviceScale'

/** `SCALEHEIGHT` returns less in a low window. The minimum keeps fields easy to touch. */
const MIN_HEIGHT = normalize(44)

export const INPUT_HEIGHT = DeviceScale.isTablet()
  ? IPAD_SCALABLE(6)
  : Math.max(SCALEHEIGHT(6), MIN_HEIGHT)
