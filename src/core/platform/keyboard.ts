import { AndroidSoftInputModes, KeyboardController } from 'react-native-keyboard-controller'

/**
 * Android: the window stays as it is and the keyboard covers its foot. What shall stay in sight stands in
 * a view that avoids the keyboard: a window that reaches under the system's bars does not shrink.
 */
export function resizeForKeyboard() {
  KeyboardController.setInputMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_RESIZE)
}

/** Android: the window keeps its size and slides up as a whole. */
export function panForKeyboard() {
  KeyboardController.setInputMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_PAN)
}
