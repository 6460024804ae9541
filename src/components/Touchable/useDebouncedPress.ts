import { useRef } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { useIsStrayTap } from './useIsStrayTap'

type OnPress = (event: GestureResponderEvent) => void

/** Shared by all controls that react to every press, so that quick presses on two of them are not a double tap. */
const QUICK_CONTROLS = 'quick'

/**
 * Returns a handler that accepts the first press and ignores further ones for `debounceTime`. This also
 * works if the button changes in the meantime, for example from "Next" to "Done".
 */
export function useDebouncedPress(onPress: OnPress | undefined, debounceTime: number): OnPress {
  const lastPress = useRef(Number.NEGATIVE_INFINITY)
  const isStrayTap = useIsStrayTap(debounceTime === 0 ? QUICK_CONTROLS : lastPress)

  return (event) => {
    // Uses the monotonic clock, because a change of the device's time must not lock the button.
    const now = performance.now()
    if (now - lastPress.current < debounceTime || isStrayTap(event)) return
    lastPress.current = now
    onPress?.(event)
  }
}
