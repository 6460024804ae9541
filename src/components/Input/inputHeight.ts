import DeviceScale, { IPAD_SCALABLE, normalize, SCALEHEIGHT } from '@/core/constants/deviceScale'

/** What a finger finds and a text needs, also in a low window. */
const LEAST_HEIGHT = normalize(44)

/** The height of a field's frame. */
export const INPUT_HEIGHT = DeviceScale.isTablet()
  ? IPAD_SCALABLE(6)
  : Math.max(SCALEHEIGHT(6), LEAST_HEIGHT)
