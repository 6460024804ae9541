/*
 * Checks with fake timers how quick changes to the reminder are merged, and that switching it off
 * also drops a change still waiting.
 */
import { getScheduledHours } from '@/test/notificationsDouble'
import { cancelAllNotification, createTriggerNotification } from './reminder'

jest.mock('@/core/platform/notifications', () => jest.requireActual('@/test/notificationsDouble'))

beforeEach(() => jest.useFakeTimers())

afterEach(async () => {
  // Lets a waiting burst end, since the module's state would otherwise carry over into the next
  // test.
  await jest.runAllTimersAsync()
  jest.useRealTimers()
})

test('schedules the first of several quick changes immediately, and the last one afterwards', async () => {
  for (const hour of [8, 9, 10]) createTriggerNotification({ time: { hour }, frequency: [] })
  await jest.advanceTimersByTimeAsync(999)
  expect(getScheduledHours()).toEqual([8])

  // Completes the 1000 milliseconds, after which 10 replaces 8; 9 is never scheduled.
  await jest.advanceTimersByTimeAsync(1)
  expect(getScheduledHours()).toEqual([10])
})

test('keeps the reminder off if it is switched off right after a change', async () => {
  createTriggerNotification({ time: { hour: 8 }, frequency: [] })
  createTriggerNotification({ time: { hour: 9 }, frequency: [] })
  await cancelAllNotification()
  await jest.runAllTimersAsync()

  expect(getScheduledHours()).toEqual([])
})
