/*
 * Checks that the planned reminder follows the person who is using the device. The store and the
 * notifications double keep their state from one call of work to the next, so the order of the
 * calls is the scenario itself.
 */
import { renderHook } from '@testing-library/react-native'
import { trialUserId } from '@/core/constants/guest'
import { handOverReminder } from '@/core/store/slices/app'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { plannedHours } from '@/test/notificationsDouble'
import { Providers } from '@/test/Providers'
import { cancelAllNotification, createTriggerNotification } from './reminder'
import { useOwnReminder } from './useOwnReminder'

jest.mock('@/core/platform/notifications', () => jest.requireActual('@/test/notificationsDouble'))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/** Somebody works in the app for a while. */
async function work(userId: string, choose = () => {}) {
  store.dispatch(updateUserInfo({ _id: userId }))
  const { unmount } = await renderHook(useOwnReminder, { wrapper: Providers })
  // The choice comes after the hook's effect has run, so it has the last word over what the effect
  // planned or cancelled.
  choose()
  // Lets the planning finish before the hook is unmounted and the hours are read.
  await jest.runAllTimersAsync()
  await unmount()
}

const at = (hour: number) => () => createTriggerNotification({ time: { hour }, frequency: [] })

test('each person is reminded as they have chosen on this device, a guest also as an account', async () => {
  await work('an', at(8))
  await work('binh')
  expect(plannedHours()).toEqual([])
  await work('an')
  expect(plannedHours()).toEqual([8])

  await work(trialUserId, at(9))
  store.dispatch(handOverReminder({ from: trialUserId, to: 'binh' }))
  await work('binh')
  expect(plannedHours()).toEqual([9])
  // The hook first brings back the 8 of 'an', then the cancellation drops it for good: after a
  // turn of 'binh', nothing is planned for 'an'.
  await work('an', cancelAllNotification)
  await work('binh')
  await work('an')
  expect(plannedHours()).toEqual([])
})
