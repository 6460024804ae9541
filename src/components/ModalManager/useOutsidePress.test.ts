/*
 * Calls the returned handler at chosen moments. The fake timers also control `performance.now()`,
 * which the hook uses to measure the time since opening.
 */
import { renderHook } from '@testing-library/react-native'
import { useOutsidePress } from './useOutsidePress'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('ignores the second tap of a double tap and presses while the modal closes', async () => {
  const close = jest.fn()
  const { result, rerender } = await renderHook(
    (isVisible: boolean) => useOutsidePress(isVisible, close),
    { initialProps: true },
  )
  jest.advanceTimersByTime(100)
  result.current()
  expect(close).not.toHaveBeenCalled()

  // The time since opening is now 100 + 500 = 600 ms, which is past the double tap limit.
  jest.advanceTimersByTime(500)
  result.current()
  expect(close).toHaveBeenCalledTimes(1)

  await rerender(false)
  result.current()
  expect(close).toHaveBeenCalledTimes(1)
})
