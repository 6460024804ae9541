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

/**
 * In milliseconds. If a reminder changes several times within this time, only the first and the last change are
 * scheduled.
 */
const BURST_TIME = 1000

/** Brands whose devices stop apps in the background to save battery, so that reminders do not appear. */
const RESTRICTIVE_BRANDS = ['Huawei', 'Oppo', 'xiaomi', 'Vivo']

/** The latest scheduling task. Tasks run one after another, so that an outdated reminder cannot replace a newer one. */
let lastSchedulingTask: Promise<void> = Promise.resolve()
let burst: { timer: ReturnType<typeof setTimeout>; last?: ReminderRequest } | undefined

/**
 * Warns the user if the device may block notifications to save battery. Resolves without waiting for the dialog to
 * close.
 */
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
  lastSchedulingTask = lastSchedulingTask.then(() => scheduleReminder(request))
}

function endBurst() {
  const last = burst?.last
  burst = undefined
  if (last) queueReminder(last)
}

/** Stores the reminder of the current user. Each user of this device has a separate reminder. */
function saveReminder(request?: ReminderRequest) {
  const userId = getUserInfo(store.getState())?._id
  if (userId) store.dispatch(setReminder({ userId, request }))
}

/**
 * Replaces all scheduled notifications with this reminder. If it changes several times in a short time, skips the
 * changes in between.
 */
export function createTriggerNotification(request: ReminderRequest) {
  saveReminder(request)
  if (burst) clearTimeout(burst.timer)
  else queueReminder(request)
  burst = { timer: setTimeout(endBurst, BURST_TIME), last: burst && request }
}

/** Cancels all notifications, including a reminder that is about to be scheduled. */
export async function cancelAllNotification() {
  saveReminder()
  if (burst) clearTimeout(burst.timer)
  burst = undefined
  await lastSchedulingTask
  try {
    await cancelAllNotifications()
  } catch (error) {
    LoggerService({ funcName: 'cancelAllNotification', text: error })
  }
}
