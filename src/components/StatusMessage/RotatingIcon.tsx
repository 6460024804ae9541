/*
 * Wraps an icon in a view with an endless CSS animation, which needs no state or effect.
 */
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated'
import { Icon, type IconProps } from '@/components/Icon/Icon'

/** An icon that rotates while it is mounted. */
export const RotatingIcon = (props: IconProps) => (
  <Animated.View style={rotation}>
    <Icon {...props} />
  </Animated.View>
)

/**
 * Linear timing and equal start and end positions hide the seam between turns of 1.2 seconds.
 */
const rotation: CSSAnimationProperties = {
  animationName: {
    from: { transform: [{ rotate: '0deg' }] },
    to: { transform: [{ rotate: '360deg' }] },
  },
  animationDuration: 1200,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
}
