import type { CSSAnimationKeyframes, CSSAnimationTimingFunction } from 'react-native-reanimated'
import type { PathProps } from 'react-native-svg'

/** A drawing that moves as a whole. */
export interface AnimatedLayer {
  paths: readonly PathProps[]
  /** Distances are percentages of the animation's size, so that it can be shown at any size. */
  keyframes: CSSAnimationKeyframes
  /** The point around which the layer rotates and scales, in the units of `paths`. */
  origin?: readonly [x: number, y: number]
  timing?: CSSAnimationTimingFunction
  /** Where in the loop the layer starts, from 0 to 1. */
  phase?: number
}

export interface VectorAnimationSource {
  width: number
  height: number
  /** The length of one loop at normal speed, in milliseconds. */
  duration: number
  /** Ordered from back to front. */
  layers: readonly AnimatedLayer[]
}
