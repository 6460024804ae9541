import { cancelAllNotification, createTriggerNotification } from './reminder'

/** The hours of the reminders that the system holds. */
let mockPlanned: number[] = []

jest.mock('@/core/platform/notifications', () => ({
  cancelAllNotifications: async () => {
    mockPlanned = []
  },
  scheduleNotifications: async (_: unknown, triggers: { first: Date }[]) => {
    mockPlanned.push(...triggers.map(({ first }) => first.getHours()))
  },
  requestExactAlarms: async () => {},
  requestNotificationPermission: async () => true,
  isBatteryOptimized: async () => false,
}))

beforeEach(() => jest.useFakeTimers())

afterEach(async () => {
  await jest.runAllTimersAsync()
  jest.useRealTimers()
})

test('the first request counts at once, and the last of a burst after it', async () => {
  for (const hour of [8, 9, 10]) createTriggerNotification({ time: { hour }, frequency: [] })
  await jest.advanceTimersByTimeAsync(999)
  expect(mockPlanned).toEqual([8])

  await jest.advanceTimersByTimeAsync(1)
  expect(mockPlanned).toEqual([10])
})

test('a reminder switched off within the burst stays off', async () => {
  createTriggerNotification({ time: { hour: 8 }, frequency: [] })
  createTriggerNotification({ time: { hour: 9 }, frequency: [] })
  await cancelAllNotification()
  await jest.runAllTimersAsync()

  expect(mockPlanned).toEqual([])
})
