import { type AppStateStatus, listenAppState } from './appState'
import { startCountDown, startTimer } from './backgroundTimer'

jest.mock('./appState')

let report: (state: AppStateStatus) => void
const stopListening = jest.fn()

beforeEach(() => {
  jest.useFakeTimers()
  jest.mocked(listenAppState).mockImplementation((listener) => {
    report = listener
    return stopListening
  })
})

/** The clock goes on while the app's timers stand still. */
function sleep(milliseconds: number) {
  jest.setSystemTime(Date.now() + milliseconds)
  report('active')
}

it('calls back once, at its time', () => {
  const onEnd = jest.fn()
  startTimer(120_000, onEnd)
  jest.advanceTimersByTime(119_999)
  expect(onEnd).not.toHaveBeenCalled()
  jest.advanceTimersByTime(200_000)
  expect(onEnd).toHaveBeenCalledTimes(1)
  expect(stopListening).toHaveBeenCalled()
})

it('calls back on the return of an app that slept through its time', () => {
  const onEnd = jest.fn()
  startTimer(120_000, onEnd)
  sleep(60_000)
  expect(onEnd).not.toHaveBeenCalled()
  sleep(60_000)
  expect(onEnd).toHaveBeenCalledTimes(1)
})

it('never calls back once stopped', () => {
  const onEnd = jest.fn()
  startTimer(1000, onEnd)()
  jest.advanceTimersByTime(5000)
  expect(onEnd).not.toHaveBeenCalled()
})

it('counts the seconds down, those of a sleep at once', () => {
  const seconds: number[] = []
  startCountDown(30, (left) => seconds.push(left))
  jest.advanceTimersByTime(2000)
  sleep(25_500)
  jest.advanceTimersByTime(10_000)
  expect(seconds).toEqual([29, 28, 3, 2, 1, 0])
})
