import type { GestureResponderEvent, PointerEvent } from 'react-native'
import { useIsStrayTap } from '@/components/Touchable/useIsStrayTap'

/**
 * Runs `callback` as soon as the mouse button or finger goes down. Keyboards and screen readers only send a
 * click, whose `detail` is 0.
 */
export function useImmediatePress(callback: () => void) {
  const isStrayTap = useIsStrayTap()

  return {
    touchProps: {
      onPointerDown: (event: PointerEvent) => {
        if (event.nativeEvent.button === 0 && !isStrayTap(event)) callback()
      },
    },
    onPress: ({ nativeEvent }: GestureResponderEvent) => {
      if ('detail' in nativeEvent && nativeEvent.detail === 0) callback()
    },
  }
}
