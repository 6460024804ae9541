import { StyleSheet } from 'react-native'
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'

/** The animation delay of each ring, in milliseconds. */
const DELAYS = [500, 2000]

/** An animation of rings that grow from one point and fade out, like waves. */
export function RingIndicatorWave() {
  return DELAYS.map((animationDelay) => (
    <Animated.View
      key={animationDelay}
      pointerEvents="none"
      style={[styles.ring, growing, { animationDelay }]}
    />
  ))
}

const growing: CSSAnimationProperties = {
  animationName: {
    from: { transform: [{ scale: 0 }], opacity: 1 },
    to: { transform: [{ scale: 1.8 }], opacity: 0 },
  },
  animationDuration: 2000,
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
  // Hides each ring until its delay is over.
  animationFillMode: 'backwards',
}

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    width: SPACING.SPACING_32,
    height: SPACING.SPACING_32,
    borderRadius: SPACING.SPACING_32 / 2,
    backgroundColor: COLORS.PRIMARY80,
  },
})
