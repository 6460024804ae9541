import { TABLET_KEYPAD_HEIGHT } from '@/components/Keypad/keypadHeight'
import DeviceScale from '@/core/constants/deviceScale'

/** The height on a screen. The content above needs this much padding, so that all of it can scroll into view. */
export const CALCULATOR_HEIGHT = DeviceScale.isTablet() ? TABLET_KEYPAD_HEIGHT : 280
