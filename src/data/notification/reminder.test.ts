import { plannedHours } from '@/test/notificationsDouble'
import { cancelAllNotification, createTriggerNotification } from './reminder'

jest.mock('@/core/platform/notifications', () => jest.requireActual('@/test/notificationsDouble'))

beforeEach(() => jest.useFakeTimers())

afterEach(async () => {
  await jest.runAllTimersAsync()
  jest.useRealTimers()
})

test('the first request counts at once, and the last of a burst after it', async () => {
  for (const hour of [8, 9, 10]) createTriggerNotification({ time: { hour }, frequency: [] })
  await jest.advanceTimersByTimeAsync(999)
  expect(plannedHours()).toEqual([8])

  await jest.advanceTimersByTimeAsync(1)
  expect(plannedHours()).toEqual([10])
})

test('a reminder switched off within the burst stays off', async () => {
  createTriggerNotification({ time: { hour: 8 }, frequency: [] })
  createTriggerNotification({ time: { hour: 9 }, frequency: [] })
  await cancelAllNotification()
  await jest.runAllTimersAsync()

  expect(plannedHours()).toEqual([])
})
