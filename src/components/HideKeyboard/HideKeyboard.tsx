import type { ReactElement } from 'react'
import { Keyboard, TouchableWithoutFeedback } from 'react-native'

export interface HideKeyboardProps {
  /** Must be a single view, because it receives the touches. */
  children: ReactElement
  /** Called after the keyboard was hidden, for example to close the app's own keypad too. */
  onPress?: () => void
}

/** Hides the keyboard when the user taps outside the text fields and buttons. */
export function HideKeyboard({ children, onPress }: HideKeyboardProps) {
  const hideKeyboard = () => {
    Keyboard.dismiss()
    onPress?.()
  }

  return (
    <TouchableWithoutFeedback accessible={false} onPress={hideKeyboard}>
      {children}
    </TouchableWithoutFeedback>
  )
}
