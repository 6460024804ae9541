import { getKeypadHeight, TABLET_KEYPAD_HEIGHT } from '@/components/Keypad/keypadHeight'
import DeviceScale from '@/core/constants/deviceScale'

/** Screens that show the numeric keypad keep this height free below their content. */
export const NUMERIC_KB_HEIGHT = DeviceScale.isTablet() ? TABLET_KEYPAD_HEIGHT : 310
export const NUMERIC_KB_HEIGHT_IN_FORM = 310

export const getNumericKeyboardHeight = () =>
  getKeypadHeight(NUMERIC_KB_HEIGHT, NUMERIC_KB_HEIGHT_IN_FORM)
