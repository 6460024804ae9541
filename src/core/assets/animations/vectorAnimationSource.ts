import type { CSSAnimationKeyframes, CSSAnimationTimingFunction } from 'react-native-reanimated'
import type { PathProps } from 'react-native-svg'

/** A still drawing that moves as a whole. */
export interface AnimatedLayer {
  paths: readonly PathProps[]
  /** Styles over one round. Distances are percentages of the animation's box. */
  keyframes: CSSAnimationKeyframes
  /** The point that the layer turns and grows around, in units of the drawing. */
  origin?: readonly [x: number, y: number]
  timing?: CSSAnimationTimingFunction
  /** How far into its round the layer starts, from 0 to 1. */
  phase?: number
}

export interface VectorAnimationSource {
  width: number
  height: number
  /** Milliseconds of one round at speed 1. */
  duration: number
  /** From the back to the front. */
  layers: readonly AnimatedLayer[]
}
