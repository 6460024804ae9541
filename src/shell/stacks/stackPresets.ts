/*
 * Defines how stack screens move, and bundles those animations with header, gesture and card
 * options into named presets. Navigators spread a preset into their options or hand it to a single
 * screen. The `default` and `inverted` presets share one spring but slide from opposite edges.
 */
import {
  CardStyleInterpolators,
  type StackCardInterpolationProps,
  type StackCardStyleInterpolator,
  type StackNavigationOptions,
  TransitionSpecs,
} from '@react-navigation/stack'
import { Animated } from 'react-native'
import { COLORS } from '@/core/constants'
import { isMotionReduced } from '@/core/platform/reducedMotion'

/** Browsers show no animation unless this option is set. */
const cardAnimation = isMotionReduced ? 'none' : 'default'

/** When a new screen slides in, the previous one moves aside by this fraction of its width. */
const COVERED_SHIFT = 0.3

/**
 * The damping ratio is 100 / (2 × √(1000 × 3)), about 0.91. Being below 1, the spring would run
 * slightly past its target, which `overshootClamping` prevents.
 */
export const slideTransitionSpec: NonNullable<StackNavigationOptions['transitionSpec']>['open'] = {
  animation: 'spring',
  config: {
    stiffness: 1000,
    damping: 100,
    mass: 3,
    overshootClamping: true,
    restDisplacementThreshold: 0.01,
    restSpeedThreshold: 0.01,
  },
}

/** Makes a new screen slide in from the left edge. By default, screens slide in from the right. */
export const slideLeftToRight: StackCardStyleInterpolator = ({
  current,
  next,
  inverted,
  layouts: { screen },
}: StackCardInterpolationProps) => {
  // On a screen 400 wide, the card starts at -400, is at -200 halfway and rests at 0.
  const enteringOffset = current.progress.interpolate({
    inputRange: [0, 1],
    outputRange: [-screen.width, 0],
    extrapolate: 'clamp',
  })
  // `next` is undefined while no screen lies on top, and then this is too. Otherwise a 400 wide
  // screen moves up to 120 to the right, the direction in which the new one enters.
  const coveredOffset = next?.progress.interpolate({
    inputRange: [0, 1],
    outputRange: [0, screen.width * COVERED_SHIFT],
    extrapolate: 'clamp',
  })
  // Both offsets are animated values, so they need `Animated.add` rather than `+`. A fully covered
  // card has 0 + 120.
  const offset = coveredOffset ? Animated.add(enteringOffset, coveredOffset) : enteringOffset
  const interpolateUpTo = (opacity: number) =>
    current.progress.interpolate({
      inputRange: [0, 1],
      outputRange: [0, opacity],
      extrapolate: 'clamp',
    })

  // `inverted` is -1 in right-to-left layouts and 1 otherwise, which mirrors the movement. The
  // overlay opacity matters only where `cardOverlayEnabled` is on; the `inverted` preset turns it
  // off.
  return {
    cardStyle: { transform: [{ translateX: Animated.multiply(offset, inverted) }] },
    overlayStyle: { opacity: interpolateUpTo(0.07) },
    shadowStyle: { shadowOpacity: interpolateUpTo(0.3) },
  }
}

const slide = { open: slideTransitionSpec, close: slideTransitionSpec }

/**
 * The `Record` below requires an entry for every name here, so a new name without a preset fails
 * to compile.
 */
type PresetName = 'default' | 'inverted' | 'fadeFromBottom' | 'noAnimation'

/** Reusable combinations of options for the animation and the header of screens. */
export const stackPresets: Record<PresetName, StackNavigationOptions> = {
  default: {
    animation: cardAnimation,
    cardStyle: { backgroundColor: COLORS.NEUTRAL0 },
    headerShown: true,
    headerMode: 'float',
    cardShadowEnabled: true,
    cardOverlayEnabled: false,
    cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
    transitionSpec: slide,
  },
  inverted: {
    animation: cardAnimation,
    cardStyle: { backgroundColor: COLORS.NEUTRAL10 },
    headerShown: false,
    gestureEnabled: false,
    cardOverlayEnabled: false,
    cardStyleInterpolator: slideLeftToRight,
    transitionSpec: slide,
  },
  fadeFromBottom: {
    animation: cardAnimation,
    cardStyle: { backgroundColor: COLORS.NEUTRAL0 },
    headerShown: false,
    gestureEnabled: false,
    cardOverlayEnabled: true,
    detachPreviousScreen: false,
    cardStyleInterpolator: CardStyleInterpolators.forFadeFromBottomAndroid,
    transitionSpec: {
      open: TransitionSpecs.FadeInFromBottomAndroidSpec,
      close: TransitionSpecs.FadeOutToBottomAndroidSpec,
    },
  },
  noAnimation: {
    headerShown: false,
    gestureEnabled: false,
    cardOverlayEnabled: true,
    detachPreviousScreen: false,
    animation: 'none',
  },
}
