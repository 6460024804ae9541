import { type ReactNode, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated'
import { isMotionReduced } from '@/core/platform/reducedMotion'

interface ShimmerProps {
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

const ROUND = 1600

/** Placeholders breathe quietly, all in step, whenever each of them was drawn. */
export function Shimmer({ style, children }: ShimmerProps) {
  const [phase] = useState(() => Date.now() % ROUND)

  return (
    <Animated.View
      aria-hidden
      pointerEvents="none"
      style={[style, !isMotionReduced && [breathing, { animationDelay: -phase }]]}
    >
      {children}
    </Animated.View>
  )
}

const breathing: CSSAnimationProperties = {
  animationName: { '0%': { opacity: 1 }, '50%': { opacity: 0.45 }, '100%': { opacity: 1 } },
  animationDuration: ROUND,
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
}
