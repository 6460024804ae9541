/*
 * Tests the listener by itself and as part of useRefreshDashboard: when it refreshes, when it
 * waits and when it retries. The tests drive it through the shared store, the mocked screen focus
 * and the focus manager, and let time pass with fake timers. Store and focus outlive a single
 * test, so they are set again before each one.
 */
import { focusManager, useQuery } from '@tanstack/react-query'
import { act, renderHook } from '@testing-library/react-native'
import { meteorCore } from '@/core/server/meteorCore'
import { ServerError } from '@/core/server/ServerError'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { createSampleProfile } from '@/test/samples'
import { DashboardQueryKeys } from './DashboardQueryKeys'
import { useRefreshDashboard } from './useRefreshDashboard'
import { useServerChangeListener } from './useServerChangeListener'

/**
 * Jest lets a mock factory use an outer variable only if its name begins with "mock". The
 * factory's function reads it at each call, so a test can change it later.
 */
let mockIsFocused = true
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}))

beforeEach(() => {
  mockIsFocused = true
  store.dispatch(updateUserInfo({ _id: 'an' }))
  store.dispatch(setAccountProfiles([createSampleProfile('home')]))
  store.dispatch(setSelectedAccountProfileId('home'))
})
afterEach(() => jest.useRealTimers())

test('refreshes a visible screen once after several changes, and a hidden one when it is shown again', async () => {
  const refresh = jest.fn()
  const screen = await renderHook(() => useServerChangeListener(refresh), { wrapper: Providers })
  // From here on, time passes only when the test advances it.
  jest.useFakeTimers()

  const changeTwice = () =>
    act(async () => {
      store.dispatch(onChangeTransaction(true))
      // Shorter than the listener's pause of 500 ms, so the second change restarts the timer. It
      // fires 600 ms after the first change, well within the time that follows.
      await jest.advanceTimersByTimeAsync(100)
      store.dispatch(onChangeTransaction(true))
      await jest.advanceTimersByTimeAsync(2000)
    })
  await changeTwice()
  expect(refresh).toHaveBeenCalledTimes(1)

  const cover = async (isCovered: boolean) => {
    mockIsFocused = !isCovered
    // Changing the variable alone tells React nothing. The hook reads the new focus only when it
    // renders again.
    await screen.rerender(undefined)
  }
  const leaveApp = (isAway: boolean) => act(() => focusManager.setFocused(!isAway))
  // The index counts the rounds. Round 0 expects 1 call while hidden and 2 once shown, round 1
  // expects 2 and then 3.
  for (const [times, hide] of [cover, leaveApp].entries()) {
    await hide(true)
    await changeTwice()
    expect(refresh).toHaveBeenCalledTimes(1 + times)
    await hide(false)
    // No time has been advanced since the screen came back: the layout effect refreshes at once,
    // without the pause.
    expect(refresh).toHaveBeenCalledTimes(2 + times)
  }
  // Showing the screen also started a timer. When it fires, it finds the changes already handled,
  // so the count stays at 3.
  await act(() => jest.runAllTimers())
  expect(refresh).toHaveBeenCalledTimes(3)
})

test('retries when the server can be reached again, but not if the server refused the request', async () => {
  const refresh = jest.fn()
  const isAlive = jest.spyOn(meteorCore.client, 'isAlive').mockResolvedValue(false)
  // No transaction changes in this test, so a call to refresh can come only from the retry, which
  // defaults to the same function.
  const open = (error: Error) =>
    renderHook(() => useServerChangeListener(refresh, { error }), { wrapper: Providers })
  jest.useFakeTimers()
  const wait = () => act(() => jest.advanceTimersByTimeAsync(30_000))

  const screen = await open(new Error('The server gave no answer'))
  await wait()
  expect(refresh).not.toHaveBeenCalled()
  isAlive.mockResolvedValue(true)
  await wait()
  expect(refresh).toHaveBeenCalled()
  await screen.unmount()

  refresh.mockClear()
  // The server still counts as reachable, so only the kind of error can hold the retry back.
  await open(new ServerError('Not allowed'))
  await wait()
  expect(refresh).not.toHaveBeenCalled()
})

test('reloads only the missing data of the home screen', async () => {
  jest.spyOn(meteorCore.client, 'isAlive').mockResolvedValue(true)
  const answer = jest.fn().mockRejectedValueOnce(new Error('The server gave no answer'))
  const loaded = jest.fn().mockResolvedValue('known')
  jest.useFakeTimers()
  await renderHook(
    () => {
      useRefreshDashboard()
      // The single rejection set up above is used first. Setting the default answer here, again at
      // each render, doesn't remove it.
      useQuery({
        queryKey: DashboardQueryKeys.getTotalBudget('home'),
        queryFn: answer.mockResolvedValue('there'),
        retry: false,
      })
      useQuery({ queryKey: DashboardQueryKeys.getRecentTransactions('home'), queryFn: loaded })
    },
    { wrapper: Providers },
  )
  await act(() => jest.advanceTimersByTimeAsync(60_000))
  // One failed request and one retry make 2. The query that succeeded stays at 1, so it wasn't
  // loaded again.
  expect(answer).toHaveBeenCalledTimes(2)
  expect(loaded).toHaveBeenCalledTimes(1)
})
