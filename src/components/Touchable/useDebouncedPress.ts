import { useRef } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { useIsSecondTap } from './useIsSecondTap'

type OnPress = (event: GestureResponderEvent) => void

/** What follows every press stands close together, as the dots of pages: none is the second tap of another. */
const QUICK = 'quick'

/**
 * Delivers the first press at once and drops those that follow within the window, also when the button says
 * something else by then, as "Done" in place of "Next".
 */
export function useDebouncedPress(onPress: OnPress | undefined, debounceTime: number): OnPress {
  const lastPress = useRef(Number.NEGATIVE_INFINITY)
  const isSecondTap = useIsSecondTap(debounceTime === 0 ? QUICK : lastPress)

  return (event) => {
    // The monotonic clock: a change of the device's time must not lock a button.
    const now = performance.now()
    if (now - lastPress.current < debounceTime || isSecondTap(event)) return
    lastPress.current = now
    onPress?.(event)
  }
}
