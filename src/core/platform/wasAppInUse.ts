import { subscribeToAppState } from './appState'

/**
 * In milliseconds. Pressing a notification briefly hides the app on Android, so shorter times in the background are
 * ignored.
 */
const MAX_INTERRUPTION = 1000

let hiddenAt = Number.NEGATIVE_INFINITY
let shownAt = Date.now()

subscribeToAppState((state) => {
  if (state === 'background') hiddenAt = Date.now()
  if (state === 'active') shownAt = Date.now()
})

/** Whether the user was already using the app when a notification was pressed, so the press did not open it. */
export function wasAppInUse(): boolean {
  const now = Date.now()
  const isHidden = hiddenAt > shownAt
  if (isHidden || now - shownAt < MAX_INTERRUPTION) return now - hiddenAt < MAX_INTERRUPTION
  return true
}
