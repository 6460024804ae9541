import type { GestureResponderEvent, PointerEvent } from 'react-native'

/** The browser's form: it counts the clicks of a pointer, and 0 for a key or a screen reader. */
export const useQuickPress = (act: () => void) => ({
  touch: {
    onPointerDown: ({ nativeEvent }: PointerEvent) => {
      if (nativeEvent.button === 0) act()
    },
  },
  onPress: ({ nativeEvent }: GestureResponderEvent) => {
    if ('detail' in nativeEvent && nativeEvent.detail === 0) act()
  },
})
