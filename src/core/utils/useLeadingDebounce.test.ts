/*
 * Checks with fake timers which of several quickly typed values reach the callback, and when.
 */
import { renderHook } from '@testing-library/react-native'
import { useLeadingDebounce } from './useLeadingDebounce'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('calls back with the first value at once and with the last one after a pause', async () => {
  const onValue = jest.fn()
  const { result } = await renderHook(() => useLeadingDebounce(onValue))
  // Each pause of 400 ms is shorter than the default wait of 500 ms, so the timer restarts and
  // "ph" is dropped.
  for (const typed of ['p', 'ph', 'phở']) {
    result.current(typed)
    jest.advanceTimersByTime(400)
  }
  expect(onValue.mock.calls).toEqual([['p']])
  jest.advanceTimersByTime(100)
  expect(onValue.mock.calls).toEqual([['p'], ['phở']])
  jest.advanceTimersByTime(500)
  result.current('')
  expect(onValue).toHaveBeenLastCalledWith('')
})
