/*
 * Replays app states and delays on a fake clock against a freshly loaded module, then compares its
 * answer with the expected one.
 */
import type { AppStateStatus } from './appState'

let changeAppState: (state: AppStateStatus) => void

jest.mock('./appState', () => ({
  subscribeToAppState: (listener: typeof changeAppState) => {
    changeAppState = listener
  },
}))

/** Simulates a list of app states and delays in milliseconds, starting with the launch of the app. */
function isInUseAfter(events: (AppStateStatus | number)[]): boolean {
  // Must precede the `require` below, because the module takes `Date.now()` as its launch time
  // while loading.
  jest.useFakeTimers()
  let wasAppInUse = () => false
  // Gives each case its own module state and sets `changeAppState` to that copy's listener.
  jest.isolateModules(() => {
    wasAppInUse = require('./wasAppInUse').wasAppInUse
  })
  for (const event of events) {
    if (typeof event === 'number') jest.advanceTimersByTime(event)
    else changeAppState(event)
  }
  return wasAppInUse()
}

// With 60,000 hidden and 50 visible, the 60,050 since hiding exceed the limit of 1000: false.
it.each<[string, (AppStateStatus | number)[], boolean]>([
  ['the app has been open for a while', [5000], true],
  ['the press itself hides the app for a moment', [5000, 'background', 100], true],
  ['the app is visible again after that moment', [5000, 'background', 100, 'active', 50], true],
  ['the press wakes the app', [5000, 'background', 60_000], false],
  ['the app is just back from the background', [5000, 'background', 60_000, 'active', 50], false],
  ['the press starts the app', [200], false],
])('%s', (_case, events, expected) => {
  expect(isInUseAfter(events)).toBe(expected)
})
