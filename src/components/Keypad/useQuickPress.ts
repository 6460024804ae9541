import { useRef } from 'react'

/**
 * Takes a press when the finger comes down: while one finger still rests on a key, the system gives
 * no press to the next one, and whoever types with two thumbs would lose it.
 */
export function useQuickPress(act: () => void) {
  const isTaken = useRef(false)

  return {
    /** For a view around the control. */
    touch: {
      onTouchStart: () => {
        isTaken.current = true
        act()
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
