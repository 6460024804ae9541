/*
 * Tests useRemindTransaction against settings held in a plain variable and a mocked scheduler. The
 * tests compare what the hook shows, what it saves and how often it schedules or cancels.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { SheetOptions } from '@/components/BottomSheetProvider/sheetOptions'
import { BottomSheetProviderService } from '@/components/overlays/references'
import type { NotificationSettings } from '@/core/types/notification'
import { NOTIFICATION_SETTINGS_DEFAULT } from '@/data/notification/notificationSettings'
import { cancelAllNotification, createTriggerNotification } from '@/data/notification/reminder'
import { useRemindTransaction } from './useRemindTransaction'

/**
 * Jest moves jest.mock calls above this declaration and accepts outside variables in their
 * factories if the name starts with "mock". The value is read when the hook renders, after
 * beforeEach has set it.
 */
let mockSettings: NotificationSettings

jest.mock('@/core/platform/notifications', () => ({}))
jest.mock('@/data/notification/reminder')
jest.mock('@/data/notification/useNotificationSettings', () => ({
  useNotificationSettings: () => ({
    settings: mockSettings,
    // Replacing the variable does not render the hook again, so a test that needs the saved value
    // in the hook must call rerender.
    save: (changes: Partial<NotificationSettings>) => {
      mockSettings = { ...mockSettings, ...changes }
    },
  }),
}))

beforeEach(() => {
  mockSettings = NOTIFICATION_SETTINGS_DEFAULT
  // The tests expect exact call counts, so calls from an earlier test must not remain.
  jest.clearAllMocks()
})

test('saves the last press on the switch, even if the user leaves the screen at once', async () => {
  const { result, unmount } = await renderHook(useRemindTransaction)
  // The first press, false, is saved at once. The other three change what the hook shows but are
  // still unsaved when the loop ends.
  for (const isOn of [false, true, false, true]) {
    await act(async () => result.current.onChangeRemind(isOn))
    expect(result.current.isReminded).toBe(isOn)
  }
  expect(mockSettings.addTransactionRemind.isReminded).toBe(false)
  expect(cancelAllNotification).toHaveBeenCalledTimes(1)

  // On unmount the switch shows true while false is saved, so the hook saves once more and
  // schedules the reminder.
  await unmount()
  expect(mockSettings.addTransactionRemind.isReminded).toBe(true)
  expect(createTriggerNotification).toHaveBeenCalledTimes(1)
})

test("schedules the reminder in the device's time zone, and ignores an unchanged time", async () => {
  const sheet = jest.spyOn(BottomSheetProviderService, 'show').mockImplementation(() => {})
  const { result, rerender } = await renderHook(useRemindTransaction)
  const choose = async (hour: number, minute: number) => {
    result.current.handleChooseTime()
    const date = new Date()
    date.setHours(hour, minute)
    const opened = sheet.mock.lastCall?.[0] as Extract<SheetOptions, { type: 'time-picker' }>
    // The sheet is never drawn, so the test calls the callback it was given. The ISO string is in
    // UTC, and the hook reads the local hour and minute back from it.
    await act(async () => opened.onChangeOptions?.(date.toISOString()))
    await rerender({})
  }
  await choose(3, 15)
  expect(result.current.timeSelected).toBe('03:15')
  // After the rerender the hook already shows 03:15, so this second choice must return before
  // saving.
  await choose(3, 15)
  expect(createTriggerNotification).toHaveBeenCalledTimes(1)
  expect(createTriggerNotification).toHaveBeenCalledWith({
    time: { hour: 3, minute: 15 },
    frequency: NOTIFICATION_SETTINGS_DEFAULT.addTransactionRemind.days,
  })
})
