import { useRef } from 'react'

/** Delivers the first press at once and drops those that follow within the window. */
export function useDebouncedPress<Event>(
  onPress: ((event: Event) => void) | undefined,
  debounceTime: number,
) {
  const lastPress = useRef(Number.NEGATIVE_INFINITY)

  return (event: Event) => {
    // The monotonic clock: a change of the device's time must not lock a button.
    const now = performance.now()
    if (now - lastPress.current < debounceTime) return
    lastPress.current = now
    onPress?.(event)
  }
}
