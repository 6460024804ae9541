import { type ReactNode, useState } from 'react'
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
} from 'react-native'

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>

export interface StickyHeaderProps {
  /** The scroll offset from `useListScroll`. */
  scrollOffset: Animated.Value | undefined
  sectionTop: number
  /** The distance that the header can move before it reaches the next section. */
  maxShift: number
  children: ReactNode
}

export const ListScrollView = Animated.ScrollView

/**
 * Also renders the rows above and below the visible ones, up to this many list heights away. Otherwise, fast
 * scrolling would show gaps.
 */
export const RENDER_AHEAD = 1

/**
 * Returns the scroll offset of a list as an animated value, and the scroll handler that updates it. Only the
 * first `onScroll` is used.
 */
export function useListScroll(onScroll: (event: ScrollEvent) => void) {
  const [scroll] = useState(() => {
    const scrollOffset = new Animated.Value(0)
    return {
      scrollOffset,
      // Updates the headers on the native thread, so that they do not lag behind while the user scrolls.
      onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: scrollOffset } } }], {
        useNativeDriver: true,
        listener: onScroll,
      }),
    }
  })
  return scroll
}

/** The header of a section. It stays at the top of the list until the user has scrolled past the section. */
export function StickyHeader({ scrollOffset, sectionTop, maxShift, children }: StickyHeaderProps) {
  const translateY = scrollOffset?.interpolate({
    inputRange: [sectionTop, sectionTop + Math.max(maxShift, 1)],
    outputRange: [0, maxShift],
    extrapolate: 'clamp',
  })

  return (
    <Animated.View style={[styles.above, translateY && { transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({ above: { zIndex: 1 } })
