import { useRef } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { useIsStrayTap } from '@/components/Touchable/useIsStrayTap'

/**
 * Reacts as soon as a finger touches a key. While one finger rests on a key, React Native sends no press
 * event to the next key, so digits would get lost when the user types with two thumbs.
 */
export function useImmediatePress(callback: () => void) {
  const isTouched = useRef(false)
  const isStrayTap = useIsStrayTap()

  return {
    /** Props for a view around the control. */
    touch: {
      onTouchStart: (event: GestureResponderEvent) => {
        isTouched.current = true
        if (!isStrayTap(event)) callback()
      },
      onTouchEnd: () => {
        isTouched.current = false
      },
      onTouchCancel: () => {
        isTouched.current = false
      },
    },
    /** Handles presses without a touch, which come from screen readers. */
    onPress: () => {
      if (!isTouched.current) callback()
    },
  }
}
