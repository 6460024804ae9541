import { AndroidSoftInputModes, KeyboardController } from 'react-native-keyboard-controller'

// What Android does with the window when the keyboard comes. Elsewhere these do nothing.

/**
 * The window stays as it is and the keyboard covers its foot. What shall stay in sight stands in a view
 * that avoids the keyboard: a window that reaches under the system's bars does not shrink.
 */
export const setAdjustResize = () =>
  KeyboardController.setInputMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_RESIZE)

/** The window keeps its size and slides up as a whole. */
export const setAdjustPan = () =>
  KeyboardController.setInputMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_PAN)
