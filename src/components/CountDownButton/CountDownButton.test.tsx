/*
 * Tests the button with fake timers, so that five minutes pass at once. Timers and clock normally
 * advance together, but `sleep` moves only the clock and then reports that the app is active
 * again. The shared mocks record when the countdown starts and ends, and are cleared before each
 * test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { AppState } from 'react-native'
import { CountDownButton } from './CountDownButton'

const onStart = jest.fn()
const onStop = jest.fn()

const button = (
  <CountDownButton
    time={300}
    label="Send"
    textAfterCountDownStop="Again in"
    onPressStart={onStart}
    onCountDownStop={onStop}
  />
)

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
})
afterEach(() => jest.useRealTimers())

/** A sleeping device stops the app's timers, but not the clock. */
async function sleep(seconds: number) {
  // Takes the listener that was registered last. The test spies on `addEventListener` before it
  // renders, so that the registration is recorded.
  const listener = jest.spyOn(AppState, 'addEventListener').mock.calls.at(-1)?.[1]
  // This moves the clock without running any timers that are due.
  jest.setSystemTime(Date.now() + seconds * 1000)
  await act(() => listener?.('active'))
}

it('counts down after a press and stays disabled until the end', async () => {
  await render(button)
  await fireEvent.press(screen.getByText('Send'))
  expect(screen.getByText('Again in 05:00')).toBeTruthy()
  await act(() => jest.advanceTimersByTime(1000))
  expect(screen.getByRole('button', { name: 'Again in 04:59', disabled: true })).toBeTruthy()
  expect(onStart).toHaveBeenCalledTimes(1)

  // Together with the first second, 299 of the 300 seconds have passed, so one is left.
  await act(() => jest.advanceTimersByTime(298_000))
  expect(screen.getByText('Again in 00:01')).toBeTruthy()
  expect(onStop).not.toHaveBeenCalled()
  await act(() => jest.advanceTimersByTime(1000))
  expect(screen.getByText('Send')).toBeTruthy()
  expect(onStop).toHaveBeenCalledTimes(1)
})

it('keeps counting while the device sleeps', async () => {
  jest.spyOn(AppState, 'addEventListener')
  await render(button)
  await fireEvent.press(screen.getByText('Send'))
  await sleep(120)
  expect(screen.getByText('Again in 03:00')).toBeTruthy()
  // Only 180 seconds were left, so the countdown ends during this sleep and must still report its
  // end exactly once.
  await sleep(500)
  expect(screen.getByText('Send')).toBeTruthy()
  expect(onStop).toHaveBeenCalledTimes(1)
})

it('does not call onCountDownStop after it unmounts', async () => {
  const { unmount } = await render(button)
  await fireEvent.press(screen.getByText('Send'))
  await unmount()
  // Runs well past the 300 seconds, so a timer that survived the unmount would call `onStop`.
  jest.advanceTimersByTime(400_000)
  expect(onStop).not.toHaveBeenCalled()
})
