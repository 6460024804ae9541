import { listenAppState } from './appState'

/** Android hides the app for a blink when a notification is pressed, even one pressed in the app. */
const BLINK = 1000

let hiddenAt = Number.NEGATIVE_INFINITY
let shownAt = Date.now()

listenAppState((state) => {
  if (state === 'background') hiddenAt = Date.now()
  if (state === 'active') shownAt = Date.now()
})

/** Whether the user was looking at the app a moment ago, rather than coming to it just now. */
export function wasInUse(): boolean {
  const now = Date.now()
  const isHidden = hiddenAt > shownAt
  if (isHidden || now - shownAt < BLINK) return now - hiddenAt < BLINK
  return true
}
