import { useRef } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { DOUBLE_TAP } from './secondTap'
import { useIsSecondTap } from './useIsSecondTap'

type OnPress = (event: GestureResponderEvent) => void

/** What follows every press stands close together, as the dots of pages: none is the second tap of another. */
const QUICK = 'quick'

/**
 * Delivers the first press at once and drops those that follow within the window. It is longer for a button
 * that says something else since it was pressed, as "Done" in place of "Next": who presses twice means the first.
 */
export function useDebouncedPress(
  onPress: OnPress | undefined,
  debounceTime: number,
  label?: string,
): OnPress {
  const last = useRef({ time: Number.NEGATIVE_INFINITY, label })
  const isSecondTap = useIsSecondTap(debounceTime === 0 ? QUICK : last)

  return (event) => {
    // The monotonic clock: a change of the device's time must not lock a button.
    const time = performance.now()
    const isOther = debounceTime > 0 && label !== last.current.label
    const pause = isOther ? Math.max(debounceTime, DOUBLE_TAP) : debounceTime
    if (time - last.current.time < pause || isSecondTap(event)) return
    last.current = { time, label }
    onPress?.(event)
  }
}
