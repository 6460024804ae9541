/*
 * Draws the mascot inside an animated wrapper that gets the jump only when motion is not reduced.
 * Otherwise the style entry is false, which React Native ignores.
 */
import { Image, StyleSheet } from 'react-native'
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated'
import { normalize, RESOURCES } from '@/core/constants'
import { isMotionReduced } from '@/core/platform/reducedMotion'

/** Shows the mascot jumping three times, or standing still if the user prefers reduced motion. */
export const JumpingMascot = () => (
  <Animated.View style={[styles.jar, !isMotionReduced && jumping]}>
    <Image source={RESOURCES.ICON.CONGRATULATION_LOGO} style={styles.jar} />
  </Animated.View>
)

/**
 * Each jump squashes, rises, lands and settles. The delay counts once, so the animation ends after
 * 300 + 3 × 800 = 2700 ms.
 */
const jumping: CSSAnimationProperties = {
  animationName: {
    '0%': { transform: [{ translateY: 0 }, { scaleY: 1 }] },
    '20%': { transform: [{ translateY: 0 }, { scaleY: 0.92 }] },
    '50%': { transform: [{ translateY: normalize(-28) }, { scaleY: 1.04 }] },
    '78%': { transform: [{ translateY: 0 }, { scaleY: 0.95 }] },
    '100%': { transform: [{ translateY: 0 }, { scaleY: 1 }] },
  },
  animationDelay: 300,
  animationDuration: 800,
  animationIterationCount: 3,
  animationTimingFunction: 'ease-in-out',
}

/**
 * Scaling from the bottom edge keeps the feet on the ground during a squash.
 */
const styles = StyleSheet.create({
  jar: { width: normalize(220), height: normalize(220), transformOrigin: 'bottom' },
})
