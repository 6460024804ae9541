import { moveLayout, placesNow } from './moveLayout.web'
import { isMotionReduced } from './reducedMotion'

/** What was asked for without a change to follow does not move a later one. */
const LONGEST_WAIT = 1000

let stopWaiting = () => {}

/** The browser's form: remembers where everything stands, and moves what the next change moves. */
export function animateNextLayout() {
  if (isMotionReduced) return
  stopWaiting()

  const before = placesNow()
  // Reports once a change is complete, before anything of it is drawn.
  const observer = new MutationObserver((changes) => {
    if (moveLayout(before, changes)) stopWaiting()
  })
  observer.observe(document.body, {
    attributes: true,
    characterData: true,
    childList: true,
    subtree: true,
  })
  const timer = setTimeout(() => stopWaiting(), LONGEST_WAIT)
  stopWaiting = () => {
    observer.disconnect()
    clearTimeout(timer)
  }
}
