/*
 * Tests both timers with a fake clock and a mocked app state. The setup captures the listener that
 * a timer registers, and `sleep` calls it to play the app's return, so a timer must be started
 * before `sleep` is used.
 */
import { type AppStateStatus, subscribeToAppState } from './appState'
import { startCountDown, startTimer } from './backgroundTimer'

jest.mock('./appState')

let changeAppState: (state: AppStateStatus) => void
const stopListening = jest.fn()

beforeEach(() => {
  jest.useFakeTimers()
  jest.mocked(subscribeToAppState).mockImplementation((listener) => {
    changeAppState = listener
    return stopListening
  })
})

/** Simulates a sleeping device: time passes, but timers do not run. */
function sleep(milliseconds: number) {
  // Moves only the clock that `Date.now()` reads. Pending timeouts do not run, unlike with
  // `advanceTimersByTime`.
  jest.setSystemTime(Date.now() + milliseconds)
  changeAppState('active')
}

it('calls back once when the time is over', () => {
  const onEnd = jest.fn()
  startTimer(120_000, onEnd)
  jest.advanceTimersByTime(119_999)
  expect(onEnd).not.toHaveBeenCalled()
  jest.advanceTimersByTime(200_000)
  expect(onEnd).toHaveBeenCalledTimes(1)
  expect(stopListening).toHaveBeenCalled()
})

it('calls back when the app returns after the time was over', () => {
  const onEnd = jest.fn()
  startTimer(120_000, onEnd)
  sleep(60_000)
  expect(onEnd).not.toHaveBeenCalled()
  sleep(60_000)
  expect(onEnd).toHaveBeenCalledTimes(1)
})

it('does not call back after it was stopped', () => {
  const onEnd = jest.fn()
  startTimer(1000, onEnd)()
  jest.advanceTimersByTime(5000)
  expect(onEnd).not.toHaveBeenCalled()
})

it('counts down in seconds and skips those during which the device slept', () => {
  const seconds: number[] = []
  startCountDown(30, (left) => seconds.push(left))
  jest.advanceTimersByTime(2000)
  sleep(25_500)
  jest.advanceTimersByTime(10_000)
  // After 2 s and a sleep of 25.5 s, 2.5 s remain, which rounds up to 3. The next check follows
  // after 500 ms and reports 2.
  expect(seconds).toEqual([29, 28, 3, 2, 1, 0])
})
