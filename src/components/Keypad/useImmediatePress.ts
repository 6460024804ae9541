import { useRef } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { useIsUnwantedSecondTap } from '@/components/Touchable/useIsUnwantedSecondTap'

/**
 * Runs `callback` as soon as a finger touches the key. React Native ignores a press while another finger is
 * still on the screen. Without this hook, users who type with two thumbs would lose digits.
 */
export function useImmediatePress(callback: () => void) {
  const isTouched = useRef(false)
  const isUnwantedSecondTap = useIsUnwantedSecondTap()

  return {
    touchProps: {
      onTouchStart: (event: GestureResponderEvent) => {
        isTouched.current = true
        if (!isUnwantedSecondTap(event)) callback()
      },
      onTouchEnd: () => {
        isTouched.current = false
      },
      onTouchCancel: () => {
        isTouched.current = false
      },
    },
    /** Only screen readers press a key without touching it. */
    onPress: () => {
      if (!isTouched.current) callback()
    },
  }
}
