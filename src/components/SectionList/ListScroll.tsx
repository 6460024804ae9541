import { type ReactNode, useState } from 'react'
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
} from 'react-native'

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>

export interface StickyHeaderProps {
  /** The scroll offset of the list. See `useListScroll`. */
  scrolled: Animated.Value | undefined
  /** The top of the header's section in the list. */
  top: number
  /** How far the header can move down before the next section pushes it away. */
  reach: number
  children: ReactNode
}

export const ListScrollView = Animated.ScrollView

/** How far to render rows above and below the visible part, in list heights. Otherwise, fast scrolling shows gaps. */
export const RENDER_AHEAD = 1

/** Returns the scroll offset and the scroll handler of a list. Later changes of `onScroll` are ignored. */
export function useListScroll(onScroll: (event: ScrollEvent) => void) {
  const [scroll] = useState(() => {
    const scrolled = new Animated.Value(0)
    return {
      scrolled,
      // Moves the headers on the native thread, without waiting for React.
      onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
        useNativeDriver: true,
        listener: onScroll,
      }),
    }
  })
  return scroll
}

/** A header that stays at the top of the list while its section is visible. */
export function StickyHeader({ scrolled, top, reach, children }: StickyHeaderProps) {
  const translateY = scrolled?.interpolate({
    inputRange: [top, top + Math.max(reach, 1)],
    outputRange: [0, reach],
    extrapolate: 'clamp',
  })

  return (
    <Animated.View style={[styles.above, translateY && { transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({ above: { zIndex: 1 } })
