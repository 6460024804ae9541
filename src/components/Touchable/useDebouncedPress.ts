import { useRef } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { useIsUnwantedSecondTap } from './useIsUnwantedSecondTap'

type OnPress = (event: GestureResponderEvent) => void

/**
 * All controls that react to every press belong to this group. Two quick presses on different ones do not
 * count as a double tap.
 */
const QUICK_CONTROLS = 'quick'

/**
 * Returns a press handler that ignores further presses for `debounceTime` milliseconds. This also prevents a
 * double tap on "Next" from pressing "Done" when the button changes in between.
 */
export function useDebouncedPress(onPress: OnPress | undefined, debounceTime: number): OnPress {
  const lastPress = useRef(Number.NEGATIVE_INFINITY)
  const isUnwantedSecondTap = useIsUnwantedSecondTap(
    debounceTime === 0 ? QUICK_CONTROLS : lastPress,
  )

  return (event) => {
    // Does not use `Date.now()`: if the user set the device's clock back, the button would stop working.
    const now = performance.now()
    if (now - lastPress.current < debounceTime || isUnwantedSecondTap(event)) return
    lastPress.current = now
    onPress?.(event)
  }
}
