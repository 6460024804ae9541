/*
 * Draws a vector animation in a centred square, using the shared loading animation when the caller
 * names no source. The caller's style comes last in the array, so it can override the square's
 * size and alignment.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { VectorAnimation } from '@/components/VectorAnimation/VectorAnimation'
import type { VectorAnimationSource } from '@/core/assets/animations/vectorAnimationSource'
import { RESOURCES } from '@/core/constants/resources'

interface LottieProps {
  source?: VectorAnimationSource
  speed?: number
  /** Width and height. */
  size?: number
  style?: StyleProp<ViewStyle>
}

/** A small animation that loops while it is mounted. */
export function Lottie({
  source = RESOURCES.JSON.LOADING_V3,
  speed,
  size = 10,
  style,
}: LottieProps) {
  return (
    <VectorAnimation
      source={source}
      speed={speed}
      style={[{ alignSelf: 'center', width: size, height: size }, style]}
    />
  )
}
