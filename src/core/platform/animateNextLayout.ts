import { LayoutAnimation } from 'react-native'
import { isMotionReduced } from './reducedMotion'

/**
 * Animates the next layout change: elements slide to their new position, fade in or fade out. Call it right
 * before the change.
 */
export function animateNextLayout() {
  if (!isMotionReduced) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
}
