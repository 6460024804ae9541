/*
 * Wraps placeholders in a view whose opacity pulses endlessly, hidden from screen readers and
 * touches. With reduced motion they stay still.
 */
import { type ReactNode, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated'
import { isMotionReduced } from '@/core/platform/reducedMotion'

interface ShimmerProps {
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

const PULSE_DURATION = 1600

/** Makes placeholders pulse while content is loading. All placeholders on the screen pulse in sync. */
export function Shimmer({ style, children }: ShimmerProps) {
  // A negative delay starts the pulse partway through. A view mounted at phase 400 reaches 1400
  // one second later, just where a view mounted then begins. State keeps the value fixed across
  // renders.
  const [phase] = useState(() => Date.now() % PULSE_DURATION)

  return (
    <Animated.View
      aria-hidden
      pointerEvents="none"
      style={[style, !isMotionReduced && [pulse, { animationDelay: -phase }]]}
    >
      {children}
    </Animated.View>
  )
}

const pulse: CSSAnimationProperties = {
  animationName: { '0%': { opacity: 1 }, '50%': { opacity: 0.45 }, '100%': { opacity: 1 } },
  animationDuration: PULSE_DURATION,
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
}
