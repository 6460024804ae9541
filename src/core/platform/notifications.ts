import { isBatteryOptimizationEnabledAsync } from 'expo-battery'
import { ActivityAction, startActivityAsync } from 'expo-intent-launcher'
import * as Notifications from 'expo-notifications'
import { getConfigValue } from './buildConfig'
import { getItem, setItem } from './keyValueStore'
import type { ReminderTrigger } from './reminderTriggers'
import { wasInUse } from './screenTime'

export interface NotificationContent {
  title: string
  body: string
  /** What a press hands on; nobody sees it. */
  data?: Record<string, unknown>
}

/** Push messages are shown on the same channel: `app.config.ts` names it to the system. */
const CHANNEL = 'tavi-ro'
const VIBRATION = [300, 500]

/** Sounds through the mute switch, a right that Apple grants to an app on request. */
const isCritical = getConfigValue('CRITICAL_ALERTS') !== ''

export async function requestNotificationPermission(): Promise<boolean> {
  const { granted } = await Notifications.requestPermissionsAsync({
    ios: {
      allowAlert: true,
      allowBadge: true,
      allowSound: true,
      allowCriticalAlerts: isCritical,
    },
  })
  return granted
}

export async function createChannel() {
  await Notifications.setNotificationChannelAsync(CHANNEL, {
    name: CHANNEL,
    importance: Notifications.AndroidImportance.HIGH,
    lockscreenVisibility: Notifications.AndroidNotificationVisibility.PUBLIC,
    enableVibrate: true,
    vibrationPattern: VIBRATION,
    sound: 'default',
  })
}

function getContent(content: NotificationContent): Notifications.NotificationContentInput {
  return {
    ...content,
    priority: Notifications.AndroidNotificationPriority.HIGH,
    vibrate: VIBRATION,
    sound: isCritical ? 'defaultCritical' : 'default',
    interruptionLevel: isCritical ? 'critical' : 'active',
  }
}

function getTrigger({ first, repeat }: ReminderTrigger): Notifications.NotificationTriggerInput {
  const { SchedulableTriggerInputTypes: Type } = Notifications
  const time = { channelId: CHANNEL, hour: first.getHours(), minute: first.getMinutes() }
  if (repeat === 'daily') return { type: Type.DAILY, ...time }
  if (repeat === 'weekly') return { type: Type.WEEKLY, weekday: first.getDay() + 1, ...time }
  return { type: Type.DATE, channelId: CHANNEL, date: first }
}

/** The system keeps the triggers and fires them without the app, also while the device idles. */
export async function scheduleNotifications(
  content: NotificationContent,
  triggers: ReminderTrigger[],
): Promise<void> {
  await createChannel()
  await Promise.all(
    triggers.map((trigger) =>
      Notifications.scheduleNotificationAsync({
        content: getContent(content),
        trigger: getTrigger(trigger),
      }),
    ),
  )
}

/** Takes back what is planned and what is shown. */
export async function cancelAllNotifications(): Promise<void> {
  await Notifications.cancelAllScheduledNotificationsAsync()
  await Notifications.dismissAllNotificationsAsync()
}

/** iOS hands on the fields that a push message has of its own, but not as the notification's data. */
function getData({ content, trigger }: Notifications.NotificationRequest) {
  const ownFields = trigger && 'payload' in trigger ? trigger.payload : undefined
  return { ...ownFields, ...content.data }
}

/**
 * Reports the data of a notification pressed while the app is in use; any other press only brings
 * the app up. Call the answer to stop.
 */
export function listenNotificationPress(
  listener: (data: Record<string, unknown>) => void,
): () => void {
  const subscription = Notifications.addNotificationResponseReceivedListener((response) => {
    if (wasInUse()) listener(getData(response.notification.request))
  })
  return () => subscription.remove()
}

/**
 * Android fires a trigger to the minute only with a right that the user gives in the settings.
 * Opens their page if it is missing and answers when the user is back.
 */
export async function requestExactAlarms(): Promise<void> {
  await Notifications.requestExactAlarmPermissionsAsync()
}

const ASKED_AT_START = '@EXACT_ALARMS_ASKED_AT_START'

/**
 * New phones deny the right until it is given, so a start would lead everybody into the settings, and
 * those who said no each time anew. Asks once, and only for a reminder that is planned.
 */
export async function requestExactAlarmsAtStart(): Promise<void> {
  const planned = await Notifications.getAllScheduledNotificationsAsync()
  if (planned.length === 0 || (await getItem(ASKED_AT_START))) return
  await setItem(ASKED_AT_START, 'yes')
  await requestExactAlarms()
}

/** Whether Android may put the app to sleep for the battery's sake, and its reminders with it. */
export function isBatteryOptimized(): Promise<boolean> {
  return isBatteryOptimizationEnabledAsync()
}

export async function openBatterySettings(): Promise<void> {
  await startActivityAsync(ActivityAction.IGNORE_BATTERY_OPTIMIZATION_SETTINGS)
}
