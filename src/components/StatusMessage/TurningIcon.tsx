import Animated, { type CSSAnimationProperties } from 'react-native-reanimated'
import { Icon, type IconProps } from '@/components/Icon/Icon'

/** An icon that turns for as long as it is there. */
export const TurningIcon = (props: IconProps) => (
  <Animated.View style={turning}>
    <Icon {...props} />
  </Animated.View>
)

const turning: CSSAnimationProperties = {
  animationName: {
    from: { transform: [{ rotate: '0deg' }] },
    to: { transform: [{ rotate: '360deg' }] },
  },
  animationDuration: 1200,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
}
