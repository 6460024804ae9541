import DeviceScale from '@/core/constants/deviceScale'

/** The height of the numeric keypad: what lies lower has to be scrolled into sight. */
export const NUMERIC_KB_HEIGHT = DeviceScale.isTablet() ? 390 : 310
