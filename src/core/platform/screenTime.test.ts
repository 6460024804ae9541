/*
 * Plays app states and waits into a fresh copy of `screenTime` and compares the answer of
 * `wasInUse` at the end. The mocked `listenAppState` stores the module's listener in `report`,
 * which then delivers the states on a fake clock.
 */
import type { AppStateStatus } from './appState'

let report: (state: AppStateStatus) => void

jest.mock('./appState', () => ({
  listenAppState: (listener: typeof report) => {
    report = listener
  },
}))

/** Plays the app's life from its start, in "active", "background" and milliseconds between them. */
function isInUseAfter(events: (AppStateStatus | number)[]): boolean {
  jest.useFakeTimers()
  let wasInUse = () => false
  // The module reads the clock and registers its listener while loading, so it is loaded anew for
  // each case, after the fake timers are on.
  jest.isolateModules(() => {
    wasInUse = require('./screenTime').wasInUse
  })
  for (const event of events) {
    if (typeof event === 'number') jest.advanceTimersByTime(event)
    else report(event)
  }
  return wasInUse()
}

// With 100 ms since "background", the time hidden is below the limit of 1000, so the answer is
// true; with 60,000 ms it is false.
it.each<[string, (AppStateStatus | number)[], boolean]>([
  ['the app has been open for a while', [5000], true],
  ['the press itself hides the app for a blink', [5000, 'background', 100], true],
  ['the app is back from that blink', [5000, 'background', 100, 'active', 50], true],
  ['the press wakes the app', [5000, 'background', 60_000], false],
  ['the app is just back from the background', [5000, 'background', 60_000, 'active', 50], false],
  ['the press starts the app', [200], false],
])('%s', (_case, events, expected) => {
  expect(isInUseAfter(events)).toBe(expected)
})
