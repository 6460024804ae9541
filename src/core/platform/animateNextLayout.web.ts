import { animateLayoutChange, measureVisibleElements } from './animateLayoutChange.web'
import { isMotionReduced } from './reducedMotion'

/** The maximum time to wait for the layout change, in milliseconds. Later changes are not animated. */
const CHANGE_TIMEOUT = 1000

let stopWaiting = () => {}

/**
 * Animates the next layout change. Measures the elements now, and moves them from there when the DOM changes.
 */
export function animateNextLayout() {
  if (isMotionReduced) return
  stopWaiting()

  const before = measureVisibleElements()
  // The observer runs after the DOM has changed but before the browser paints.
  const observer = new MutationObserver((changes) => {
    if (animateLayoutChange(before, changes)) stopWaiting()
  })
  observer.observe(document.body, {
    attributes: true,
    characterData: true,
    childList: true,
    subtree: true,
  })
  const timer = setTimeout(() => stopWaiting(), CHANGE_TIMEOUT)
  stopWaiting = () => {
    observer.disconnect()
    clearTimeout(timer)
  }
}
