import type { GestureResponderEvent, PointerEvent } from 'react-native'
import { useIsSecondTap } from '@/components/Touchable/useIsSecondTap'

/** The browser's form: it counts the clicks of a pointer, and 0 for a key or a screen reader. */
export function useQuickPress(act: () => void) {
  const isSecondTap = useIsSecondTap()

  return {
    touch: {
      onPointerDown: (event: PointerEvent) => {
        if (event.nativeEvent.button === 0 && !isSecondTap(event)) act()
      },
    },
    onPress: ({ nativeEvent }: GestureResponderEvent) => {
      if ('detail' in nativeEvent && nativeEvent.detail === 0) act()
    },
  }
}
