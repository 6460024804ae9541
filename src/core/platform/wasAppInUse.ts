import { subscribeToAppState } from './appState'

/**
 * In milliseconds. On Android, pressing a notification briefly hides the app, so shorter interruptions are
 * ignored.
 */
const MAX_INTERRUPTION = 1000

let hiddenAt = Number.NEGATIVE_INFINITY
let shownAt = Date.now()

subscribeToAppState((state) => {
  if (state === 'background') hiddenAt = Date.now()
  if (state === 'active') shownAt = Date.now()
})

/** Returns whether the app was already in the foreground when the user pressed a notification. */
export function wasAppInUse(): boolean {
  const now = Date.now()
  const isHidden = hiddenAt > shownAt
  if (isHidden || now - shownAt < MAX_INTERRUPTION) return now - hiddenAt < MAX_INTERRUPTION
  return true
}
