import { useEffect } from 'react'
import { AndroidSoftInputModes, KeyboardController } from 'react-native-keyboard-controller'

const { SOFT_INPUT_ADJUST_PAN, SOFT_INPUT_ADJUST_RESIZE } = AndroidSoftInputModes

/** The number of mounted views that move their own content above the keyboard. */
let avoidingViewCount = 0

// The library also sets the input mode when its views mount and unmount. The microtask runs after that, so our
// mode is applied last.
const updateInputMode = () =>
  queueMicrotask(() =>
    KeyboardController.setInputMode(
      avoidingViewCount > 0 ? SOFT_INPUT_ADJUST_RESIZE : SOFT_INPUT_ADJUST_PAN,
    ),
  )

/**
 * Call this in a view that moves its content above the keyboard. Otherwise Android also moves the whole window
 * up. Does nothing on other platforms.
 */
export function useKeyboardAvoidingMode(avoidsKeyboard: boolean) {
  useEffect(() => {
    const count = avoidsKeyboard ? 1 : 0
    avoidingViewCount += count
    updateInputMode()
    return () => {
      avoidingViewCount -= count
      updateInputMode()
    }
  }, [avoidsKeyboard])
}
