import { renderHook } from '@testing-library/react-native'
import { useLeadingDebounce } from './useLeadingDebounce'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('somebody who types is answered at the first letter and when the hands rest', async () => {
  const take = jest.fn()
  const { result } = await renderHook(() => useLeadingDebounce(take))
  for (const typed of ['p', 'ph', 'phở']) {
    result.current(typed)
    jest.advanceTimersByTime(400)
  }
  expect(take.mock.calls).toEqual([['p']])
  jest.advanceTimersByTime(100)
  expect(take.mock.calls).toEqual([['p'], ['phở']])
  jest.advanceTimersByTime(500)
  result.current('')
  expect(take).toHaveBeenLastCalledWith('')
})
