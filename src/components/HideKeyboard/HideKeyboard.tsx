import type { ReactElement } from 'react'
import { Keyboard, TouchableWithoutFeedback } from 'react-native'

export interface HideKeyboardProps {
  /** A single view, which receives the touches. */
  children: ReactElement
  /** Also called on such a tap, for example to close the screen's own keypad. */
  onPress?: () => void
}

/** Hides the keyboard when the user taps outside the controls. */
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
