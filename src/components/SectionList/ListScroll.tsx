import { type ReactNode, useState } from 'react'
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
} from 'react-native'

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>

export interface StickyHeaderProps {
  /** How far the list has moved; see `useListScroll`. */
  scrolled: Animated.Value | undefined
  /** Where its section begins in the list. */
  top: number
  /** How far down it can go before the next section pushes it away. */
  reach: number
  children: ReactNode
}

export const ListScrollView = Animated.ScrollView

/** The rows follow a finger some frames late: as much as is in sight waits before and after it. */
export const AHEAD = 1

/** Follows a list; `onScroll` has to stay the same. */
export function useListScroll(onScroll: (event: ScrollEvent) => void) {
  const [scroll] = useState(() => {
    const scrolled = new Animated.Value(0)
    return {
      scrolled,
      // Moves the headers without a detour by the code that draws the rows.
      onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
        useNativeDriver: true,
        listener: onScroll,
      }),
    }
  })
  return scroll
}

/** Stays at the top of the list as long as its section is there. */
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
