import { AndroidSoftInputModes, KeyboardController } from 'react-native-keyboard-controller'

/** Android: the window shrinks above the keyboard, so that its foot stays in sight. */
export function resizeForKeyboard() {
  KeyboardController.setInputMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_RESIZE)
}

/** Android: the window keeps its size and slides up as a whole. */
export function panForKeyboard() {
  KeyboardController.setInputMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_PAN)
}
