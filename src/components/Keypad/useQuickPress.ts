import { useRef } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { useIsSecondTap } from '@/components/Touchable/useIsSecondTap'

/**
 * Takes a press when the finger comes down: while one finger still rests on a key, the system gives
 * no press to the next one, and whoever types with two thumbs would lose it.
 */
export function useQuickPress(act: () => void) {
  const isTaken = useRef(false)
  const isSecondTap = useIsSecondTap()

  return {
    /** For a view around the control. */
    touch: {
      onTouchStart: (event: GestureResponderEvent) => {
        isTaken.current = true
        if (!isSecondTap(event)) act()
      },
      onTouchEnd: () => {
        isTaken.current = false
      },
      onTouchCancel: () => {
        isTaken.current = false
      },
    },
    /** A press without a touch is a screen reader's. */
    onPress: () => {
      if (!isTaken.current) act()
    },
  }
}
