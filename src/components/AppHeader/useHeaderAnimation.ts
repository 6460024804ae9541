import { Animated } from 'react-native'
import { SCREEN_WIDTH } from '@/core/constants/deviceScale'

type Progress = Animated.AnimatedInterpolation<number>

/** The transition progress of this header's screen, and of the screen that opens on top of it. */
export interface HeaderProgress {
  current: Progress
  next?: Progress
}

/**
 * If the previous screen has no header, the new header slides in with its screen. Otherwise, the two headers
 * cross-fade.
 */
const ROUTES_WITHOUT_HEADER = ['SIGN_IN', 'MAIN_BOTTOM_TAB']

const createInterpolation = (inputRange: number[], outputRange: number[]) =>
  ({ inputRange, outputRange, extrapolate: 'clamp' }) as const

/** Returns the styles that animate a header while its screen opens or closes. */
export function useHeaderAnimation(progress?: HeaderProgress, previousRouteName?: string) {
  if (!progress) return {}
  const { current, next } = progress
  const stage = next ? Animated.add(current, next) : current
  if (!previousRouteName || !ROUTES_WITHOUT_HEADER.includes(previousRouteName)) {
    return { bar: { opacity: stage.interpolate(createInterpolation([0, 1, 2], [0, 1, 0])) } }
  }
  return {
    // The bar stays opaque while it slides in. Otherwise the screen below would show through.
    bar: {
      opacity: stage.interpolate(createInterpolation([1, 2], [1, 0])),
      transform: [
        { translateX: current.interpolate(createInterpolation([0, 1], [SCREEN_WIDTH, 0])) },
      ],
    },
    content: { opacity: stage.interpolate(createInterpolation([0, 1], [0, 1])) },
  }
}
