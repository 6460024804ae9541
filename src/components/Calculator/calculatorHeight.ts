import { TABLET_KEYPAD_HEIGHT } from '@/components/Keypad/keypadHeight'
import DeviceScale from '@/core/constants/deviceScale'

/** On a screen. What lies lower can be scrolled into sight when the list ends above. */
export const CALCULATOR_HEIGHT = DeviceScale.isTablet() ? TABLET_KEYPAD_HEIGHT : 280
