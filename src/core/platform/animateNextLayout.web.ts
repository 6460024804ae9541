import { animateLayoutChange, measurePositions } from './animateLayoutChange.web'
import { isMotionReduced } from './reducedMotion'

/** How long to wait for the layout change, in milliseconds. Later changes are not animated. */
const CHANGE_TIMEOUT = 1000

let stopWaiting = () => {}

/** Animates the next layout change. Stores the current positions and animates elements from there. */
export function animateNextLayout() {
  if (isMotionReduced) return
  stopWaiting()

  const before = measurePositions()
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
