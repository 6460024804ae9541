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

export function useHeaderMotion(progress?: HeaderProgress, previousRouteName?: string) {
  if (!progress) return undefined
  const { current, next } = progress
  const opacity = (next ? Animated.add(current, next) : current).interpolate({
    inputRange: [0, 1, 2],
    outputRange: [0, 1, 0],
  })
  if (!previousRouteName || !ROUTES_WITHOUT_HEADER.includes(previousRouteName)) return { opacity }

  const translateX = current.interpolate({ inputRange: [0, 1], outputRange: [SCREEN_WIDTH, 0] })
  return { opacity, transform: [{ translateX }] }
}
