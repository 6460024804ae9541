import { Animated } from 'react-native'
import { SCREEN_WIDTH } from '@/core/constants/deviceScale'

type Progress = Animated.AnimatedInterpolation<number>

/** How far the header's screen has come in, and how far another one covers it already. */
export interface HeaderProgress {
  current: Progress
  next?: Progress
}

/** Above a screen without a header the bar comes in with its card; elsewhere the bars only fade. */
const ROUTES_WITHOUT_HEADER = ['SIGN_IN', 'MAIN_BOTTOM_TAB']

const between = (points: number[], values: number[]) =>
  ({ inputRange: points, outputRange: values, extrapolate: 'clamp' }) as const

/** The styles of the bar, and of what is drawn on it. */
export function useHeaderMotion(progress?: HeaderProgress, previousRouteName?: string) {
  if (!progress) return {}
  const { current, next } = progress
  const stage = next ? Animated.add(current, next) : current
  if (!previousRouteName || !ROUTES_WITHOUT_HEADER.includes(previousRouteName)) {
    return { bar: { opacity: stage.interpolate(between([0, 1, 2], [0, 1, 0])) } }
  }
  return {
    // The bar itself is solid all the way: the screen that it slides over would shine through.
    bar: {
      opacity: stage.interpolate(between([1, 2], [1, 0])),
      transform: [{ translateX: current.interpolate(between([0, 1], [SCREEN_WIDTH, 0])) }],
    },
    content: { opacity: stage.interpolate(between([0, 1], [0, 1])) },
  }
}
