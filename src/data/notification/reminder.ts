import { ModalProviderService } from '@/components/overlays/references'
import { DAY_OF_WEEK } from '@/core/constants/weekDays'
import { deviceInfo } from '@/core/platform/deviceInfo'
import {
  cancelAllNotifications,
  isBatteryOptimized,
  openBatterySettings,
  requestExactAlarms,
  requestNotificationPermission,
  scheduleNotifications,
} from '@/core/platform/notifications'
import { getReminderTriggers } from '@/core/platform/reminderTriggers'
import { getUserInfo } from '@/core/store/selectors/user'
import { setReminder } from '@/core/store/slices/app'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { ReminderRequest } from '@/core/types/notification'
import { LoggerService } from '@/core/utils/logger'

/** In milliseconds. Of several changes within this time, only the first and the last one are scheduled. */
const BURST_TIME = 1000

/** Brands whose devices stop apps in the background to save battery, so that reminders do not appear. */
const RESTRICTIVE_BRANDS = ['Huawei', 'Oppo', 'xiaomi', 'Vivo']

/** Reminders are scheduled one after another. Otherwise, an earlier one could be added after a later one. */
let lastRun: Promise<void> = Promise.resolve()
let burst: { timer: ReturnType<typeof setTimeout>; last?: ReminderRequest } | undefined

/** Warns the user if the system may block notifications to save battery. Does not wait until the dialog is closed. */
export async function batteryOptimizationEnabled() {
  if (!RESTRICTIVE_BRANDS.includes(deviceInfo.brand) || !(await isBatteryOptimized())) return
  ModalProviderService.show({
    iconName: 'warning',
    title: TranslateService.translate('notification.restrictionsDetected'),
    content: TranslateService.translate('notification.restrictionsDescription'),
    labelButtonNo: TranslateService.translate('notification.cancel'),
    labelButtonYes: TranslateService.translate('notification.openSettings'),
    typeButtonYesProps: 'danger',
    onPressYes: openBatterySettings,
  })
}

async function scheduleReminder({ time: { hour = 0, minute = 0 }, frequency }: ReminderRequest) {
  const days = DAY_OF_WEEK.flatMap(({ key }, index) => (frequency.includes(key) ? [index] : []))
  try {
    await cancelAllNotifications()
    await requestExactAlarms()
    await batteryOptimizationEnabled()
    await requestNotificationPermission()
    await scheduleNotifications(
      {
        title: TranslateService.translate('notification.remindNotificationTitle'),
        body: TranslateService.translate('notification.remindNotificationBody'),
      },
      getReminderTriggers({ hour, minute }, days),
    )
  } catch (error) {
    LoggerService({ funcName: 'createTriggerNotification', text: error })
  }
}

function queueReminder(request: ReminderRequest) {
  lastRun = lastRun.then(() => scheduleReminder(request))
}

function endBurst() {
  const last = burst?.last
  burst = undefined
  if (last) queueReminder(last)
}

/** Saves the reminder for the current user. Other users of this device have their own. */
function saveReminder(request?: ReminderRequest) {
  const userId = getUserInfo(store.getState())?._id
  if (userId) store.dispatch(setReminder({ userId, request }))
}

/** Replaces all scheduled notifications with a reminder. Changes that follow quickly are scheduled together. */
export function createTriggerNotification(request: ReminderRequest) {
  saveReminder(request)
  if (burst) clearTimeout(burst.timer)
  else queueReminder(request)
  burst = { timer: setTimeout(endBurst, BURST_TIME), last: burst && request }
}

/**
 * Cancels all notifications. Also discards a change that is still waiting, which would switch the reminder on again.
 */
export async function cancelAllNotification() {
  saveReminder()
  if (burst) clearTimeout(burst.timer)
  burst = undefined
  await lastRun
  try {
    await cancelAllNotifications()
  } catch (error) {
    LoggerService({ funcName: 'cancelAllNotification', text: error })
  }
}
