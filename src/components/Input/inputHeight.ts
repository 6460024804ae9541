import DeviceScale, { IPAD_SCALABLE, SCALEHEIGHT } from '@/core/constants/deviceScale'

/** The height of a field's frame. */
export const INPUT_HEIGHT = DeviceScale.isTablet() ? IPAD_SCALABLE(6) : SCALEHEIGHT(6)
