import { type ComponentRef, useState } from 'react'
import { Dimensions, type View } from 'react-native'
import { KEYPAD_SHARE } from '@/components/Keypad/keypadHeight'
import { numericKeyboardHeight } from '@/components/NumericKeyboard/keyboardHeight'
import { SPACING } from '@/core/constants'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { letListMove } from './letListMove'

/**
 * The chat's list stands on its last message: what is added below a field lifts the field. This is how
 * much of it the typed field needs to be seen above the keypad.
 */
export function useRoomAboveKeypad(isKeypadVisible: boolean) {
  const [heightAvoidCalc, setHeightAvoidCalc] = useState(0)
  if (!isKeypadVisible && heightAvoidCalc) setHeightAvoidCalc(0)

  return {
    heightAvoidCalc,
    bringIntoSight: (field: ComponentRef<typeof View>) =>
      field.measureInWindow((_x, top, _width, height) => {
        const window = Dimensions.get('window').height
        const keypadTop = window - Math.min(numericKeyboardHeight(), window * KEYPAD_SHARE)
        const hidden = top + height + SPACING.SPACING_8 - keypadTop
        if (hidden <= 0) return
        letListMove(field)
        animateNextLayout()
        setHeightAvoidCalc(hidden)
      }),
  }
}
