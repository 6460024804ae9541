import { TABLET_KEYPAD_HEIGHT } from '@/components/Keypad/keypadHeight'
import DeviceScale from '@/core/constants/deviceScale'

/** The height of the calculator. Screens add this padding below their content, so that it can scroll into view. */
export const CALCULATOR_HEIGHT = DeviceScale.isTablet() ? TABLET_KEYPAD_HEIGHT : 280
