import { act, renderHook } from '@testing-library/react-native'
import { useCountUp } from './useCountUp'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('counts from 0 to the exact amount and starts over for a new amount', async () => {
  const { result, rerender } = await renderHook(useCountUp, { initialProps: 1250.75 })
  expect(result.current).toBe(0)
  await act(() => jest.advanceTimersByTime(400))
  expect(result.current).toBeGreaterThan(0)
  expect(result.current).toBeLessThan(1250)
  await act(() => jest.advanceTimersByTime(200))
  expect(result.current).toBe(1250.75)

  await rerender(1300)
  expect(result.current).toBe(0)
  await act(() => jest.advanceTimersByTime(600))
  expect(result.current).toBe(1300)
})
