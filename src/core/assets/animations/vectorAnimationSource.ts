import type { CSSAnimationKeyframes, CSSAnimationTimingFunction } from 'react-native-reanimated'
import type { PathProps } from 'react-native-svg'

/** A static drawing that is animated as a whole. */
export interface AnimatedLayer {
  paths: readonly PathProps[]
  /** Distances are percentages of the animation's size. */
  keyframes: CSSAnimationKeyframes
  /** The transform origin, in units of the drawing. */
  origin?: readonly [x: number, y: number]
  timing?: CSSAnimationTimingFunction
  /** Where in the loop the layer starts, from 0 to 1. */
  phase?: number
}

export interface VectorAnimationSource {
  width: number
  height: number
  /** The length of one loop at speed 1, in milliseconds. */
  duration: number
  /** Ordered from back to front. */
  layers: readonly AnimatedLayer[]
}
