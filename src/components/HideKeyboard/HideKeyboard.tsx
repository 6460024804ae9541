import type { ReactElement } from 'react'
import { Keyboard, TouchableWithoutFeedback } from 'react-native'

export interface HideKeyboardProps {
  /** One view, which takes the touches. */
  children: ReactElement
  /** Closes the keypad of the screen itself, where it has one. */
  onPress?: () => void
}

/** A touch that no control takes puts the keyboard away. */
export function HideKeyboard({ children, onPress }: HideKeyboardProps) {
  const putAway = () => {
    Keyboard.dismiss()
    onPress?.()
  }

  return (
    <TouchableWithoutFeedback accessible={false} onPress={putAway}>
      {children}
    </TouchableWithoutFeedback>
  )
}
