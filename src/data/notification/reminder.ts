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
import { noteReminder } from '@/core/store/slices/app'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { ReminderRequest } from '@/core/types/notification'
import { LoggerService } from '@/core/utils/logger'

/** Requests that follow each other faster than this are one change of mind: the last one counts. */
const BURST_TIME = 1000

/** Brands whose devices put apps to sleep to save the battery, and reminders with them. */
const SLEEPY_BRANDS = ['Huawei', 'Oppo', 'xiaomi', 'Vivo']

/** One run after the other: a later one must not be overtaken by what an earlier one still plans. */
let lastRun: Promise<void> = Promise.resolve()
let burst: { timer: ReturnType<typeof setTimeout>; last?: ReminderRequest } | undefined

/** Warns where the system would keep notifications from arriving. Does not wait for the answer. */
export async function batteryOptimizationEnabled() {
  if (!SLEEPY_BRANDS.includes(deviceInfo.brand) || !(await isBatteryOptimized())) return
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

async function plan({ time: { hour = 0, minute = 0 }, frequency }: ReminderRequest) {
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

function schedule(request: ReminderRequest) {
  lastRun = lastRun.then(() => plan(request))
}

function endBurst() {
  const last = burst?.last
  burst = undefined
  if (last) schedule(last)
}

/** The next person here has a choice of their own. */
function noteChoice(request?: ReminderRequest) {
  const userId = getUserInfo(store.getState())?._id
  if (userId) store.dispatch(noteReminder({ userId, request }))
}

/** Replaces every planned notification by the reminder: at once, and once more after a burst. */
export function createTriggerNotification(request: ReminderRequest) {
  noteChoice(request)
  if (burst) clearTimeout(burst.timer)
  else schedule(request)
  burst = { timer: setTimeout(endBurst, BURST_TIME), last: burst && request }
}

/** Also forgets a request that still waits, so that a reminder switched off stays off. */
export async function cancelAllNotification() {
  noteChoice()
  if (burst) clearTimeout(burst.timer)
  burst = undefined
  await lastRun
  try {
    await cancelAllNotifications()
  } catch (error) {
    LoggerService({ funcName: 'cancelAllNotification', text: error })
  }
}
