import type { GestureResponderEvent, PointerEvent } from 'react-native'
import { useIsUnwantedSecondTap } from '@/components/Touchable/useIsUnwantedSecondTap'

/**
 * Runs `callback` as soon as the mouse button or finger goes down. Keyboards and screen readers only send a
 * click, whose `detail` is 0.
 */
export function useImmediatePress(callback: () => void) {
  const isUnwantedSecondTap = useIsUnwantedSecondTap()

  return {
    touchProps: {
      onPointerDown: (event: PointerEvent) => {
        if (event.nativeEvent.button === 0 && !isUnwantedSecondTap(event)) callback()
      },
    },
    onPress: ({ nativeEvent }: GestureResponderEvent) => {
      if ('detail' in nativeEvent && nativeEvent.detail === 0) callback()
    },
  }
}
