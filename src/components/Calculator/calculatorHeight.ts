import { TABLET_KEYPAD_HEIGHT } from '@/components/Keypad/keypadHeight'
import DeviceScale from '@/core/constants/deviceScale'

/** Screens add this much padding below their content, so that it can scroll above the calculator. */
export const CALCULATOR_HEIGHT = DeviceScale.isTablet() ? TABLET_KEYPAD_HEIGHT : 280
