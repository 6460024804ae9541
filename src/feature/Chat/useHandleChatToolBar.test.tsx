/*
 * Runs the composer lock against the shared store on fake time. A card is simulated by locking the
 * composer after the hook has mounted, so the hook's effect sees the change and starts the timer.
 * The tests then advance the clock or change the profile, and read the lock back from the store.
 */
import { act, renderHook } from '@testing-library/react-native'
import { setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { disableChatInput } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { useHandleChatToolBar } from './useHandleChatToolBar'

jest.useFakeTimers()

const MINUTE = 60_000
const wait = (time: number) => act(async () => jest.advanceTimersByTime(time))
const isLocked = () => store.getState().chat.isDisableChatInput

async function showCard() {
  const onCancel = jest.fn()
  const { result } = await renderHook(
    () => useHandleChatToolBar({ onCancel, inactiveTimerEnable: true }),
    { wrapper: Providers },
  )
  await act(async () => store.dispatch(disableChatInput(true)))
  // Reads result.current at the moment of the choice, so the callback comes from the latest
  // render.
  return { onCancel, choose: () => act(async () => result.current.onStartTimer()) }
}

beforeEach(() => store.dispatch(setSelectedAccountProfileId('home')))
afterEach(() => store.dispatch(disableChatInput(false)))

test('unlocks the composer two minutes after the last choice on a card', async () => {
  const { onCancel, choose } = await showCard()
  // The choice at 1.5 minutes restarts the timer. At 3 minutes the card has been idle for 1.5 and
  // stays locked; at 4 it has been idle for 2.5, past the limit of 2.
  await wait(1.5 * MINUTE)
  await choose()
  await wait(1.5 * MINUTE)
  expect([isLocked(), onCancel.mock.calls.length]).toEqual([true, 0])
  await wait(MINUTE)
  expect([isLocked(), onCancel.mock.calls.length]).toEqual([false, 1])
})

test('unlocks the composer when the profile changes, without cancelling the card', async () => {
  const { onCancel } = await showCard()
  await act(async () => store.dispatch(setSelectedAccountProfileId('group')))
  expect(isLocked()).toBe(false)
  // Three minutes exceed the limit, so a timer that had outlived the profile change would call
  // onCancel here.
  await wait(3 * MINUTE)
  expect(onCancel).not.toHaveBeenCalled()
})
