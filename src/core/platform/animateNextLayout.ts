import { LayoutAnimation } from 'react-native'
import { isMotionReduced } from './reducedMotion'

/**
 * Lets the next change of what is shown be seen as a movement: what shifts glides to its new place,
 * what comes and goes fades. Call it right before the change.
 */
export function animateNextLayout() {
  if (!isMotionReduced) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
}
