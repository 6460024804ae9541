import { type ComponentRef, useState } from 'react'
import { Dimensions, type View } from 'react-native'
import { MAX_KEYPAD_SHARE } from '@/components/Keypad/keypadHeight'
import { getNumericKeyboardHeight } from '@/components/NumericKeyboard/keyboardHeight'
import { SPACING } from '@/core/constants'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { pauseScrollAnchoring } from './pauseScrollAnchoring'

/**
 * Returns the height of the space to add below a card, so that the keypad does not cover the active
 * field. The list is aligned to the bottom, so the added space moves the field up.
 */
export function useSpaceForKeypad(isKeypadVisible: boolean) {
  const [heightAvoidCalc, setHeightAvoidCalc] = useState(0)
  if (!isKeypadVisible && heightAvoidCalc) setHeightAvoidCalc(0)

  return {
    heightAvoidCalc,
    bringIntoSight: (field: ComponentRef<typeof View>) =>
      field.measureInWindow((_x, top, _width, height) => {
        const window = Dimensions.get('window').height
        const keypadTop = window - Math.min(getNumericKeyboardHeight(), window * MAX_KEYPAD_SHARE)
        const hiddenHeight = top + height + SPACING.SPACING_8 - keypadTop
        if (hiddenHeight <= 0) return
        pauseScrollAnchoring(field)
        animateNextLayout()
        setHeightAvoidCalc(hiddenHeight)
      }),
  }
}
