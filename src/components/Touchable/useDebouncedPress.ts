import { use, useRef } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { BackPressesOfModal } from '@/core/platform/backPresses'
import { isSecondTap } from './secondTap'

type OnPress = (event: GestureResponderEvent) => void

/** Delivers the first press at once and drops those that follow within the window. */
export function useDebouncedPress(onPress: OnPress | undefined, debounceTime: number): OnPress {
  const lastPress = useRef(Number.NEGATIVE_INFINITY)
  const modal = use(BackPressesOfModal)

  return (event) => {
    // The monotonic clock: a change of the device's time must not lock a button.
    const now = performance.now()
    if (now - lastPress.current < debounceTime || isSecondTap(event, modal)) return
    lastPress.current = now
    onPress?.(event)
  }
}
