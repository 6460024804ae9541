/*
 * Switches between users in one store and checks which hours remain scheduled after each switch.
 * Each run leaves its reminders and their owner behind for the next, so the steps depend on their
 * order.
 */
import { renderHook } from '@testing-library/react-native'
import { trialUserId } from '@/core/constants/guest'
import { moveReminder } from '@/core/store/slices/app'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { getScheduledHours } from '@/test/notificationsDouble'
import { Providers } from '@/test/Providers'
import { cancelAllNotification, createTriggerNotification } from './reminder'
import { useRescheduleReminderForNewUser } from './useRescheduleReminderForNewUser'

jest.mock('@/core/platform/notifications', () => jest.requireActual('@/test/notificationsDouble'))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/** Opens and closes the app as the given user. */
async function runAppAs(userId: string, choose = () => {}) {
  store.dispatch(updateUserInfo({ _id: userId }))
  // Rendering runs the effect for the user set just above, so the dispatch has to come first. The
  // hook is mounted anew each time, as at a start of the app.
  const { unmount } = await renderHook(useRescheduleReminderForNewUser, { wrapper: Providers })
  choose()
  await jest.runAllTimersAsync()
  await unmount()
}

const setReminder = (hour: number) => () =>
  createTriggerNotification({ time: { hour }, frequency: [] })

test('schedules the reminder that each user has set on this device, and moves a guest’s to the account', async () => {
  await runAppAs('an', setReminder(8))
  await runAppAs('binh')
  // 'binh' has set nothing yet, so the 8 of 'an' is cancelled, but it stays stored and returns in
  // the next run.
  expect(getScheduledHours()).toEqual([])
  await runAppAs('an')
  expect(getScheduledHours()).toEqual([8])

  await runAppAs(trialUserId, setReminder(9))
  // The move happens while the guest's 9 is still scheduled. When 'binh' comes in, the reminder is
  // found under the new id, so 9 remains.
  store.dispatch(moveReminder({ from: trialUserId, to: 'binh' }))
  await runAppAs('binh')
  expect(getScheduledHours()).toEqual([9])
  await runAppAs('an', cancelAllNotification)
  await runAppAs('binh')
  await runAppAs('an')
  expect(getScheduledHours()).toEqual([])
})
