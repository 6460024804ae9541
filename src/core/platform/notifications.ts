import { isBatteryOptimizationEnabledAsync } from 'expo-battery'
import { ActivityAction, startActivityAsync } from 'expo-intent-launcher'
import * as Notifications from 'expo-notifications'
import { getConfigValue } from './buildConfig'
import { getItem, setItem } from './keyValueStore'
import type { ReminderTrigger } from './reminderTriggers'
import { wasAppInUse } from './wasAppInUse'

export interface NotificationContent {
  title: string
  body: string
  /**
   * Data for the app, which the user does not see. The app receives it when the user presses the notification.
   */
  data?: Record<string, unknown>
}

/** The id of the Android notification channel. `app.config.ts` uses the same channel for push messages. */
const CHANNEL = 'tavi-ro'
const VIBRATION = [300, 500]

/** Critical alerts play a sound even if the phone is muted. Apple has to approve them for each app. */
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

export async function createNotificationChannel() {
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

/** Schedules notifications. The system shows them even if the app is closed. */
export async function scheduleNotifications(
  content: NotificationContent,
  triggers: ReminderTrigger[],
): Promise<void> {
  await createNotificationChannel()
  await Promise.all(
    triggers.map((trigger) =>
      Notifications.scheduleNotificationAsync({
        content: getContent(content),
        trigger: getTrigger(trigger),
      }),
    ),
  )
}

/** Cancels all scheduled notifications and dismisses the visible ones. */
export async function cancelAllNotifications(): Promise<void> {
  await Notifications.cancelAllScheduledNotificationsAsync()
  await Notifications.dismissAllNotificationsAsync()
}

/**
 * Returns the data of a notification. For push messages on iOS, it is in the trigger's payload instead of the
 * content.
 */
function getData({ content, trigger }: Notifications.NotificationRequest) {
  const pushData = trigger && 'payload' in trigger ? trigger.payload : undefined
  return { ...pushData, ...content.data }
}

/**
 * Calls the listener with the notification's data when the user presses a notification while using the app.
 * Pressing it while the app is in the background only opens the app. Returns a function that removes the
 * listener.
 */
export function subscribeToNotificationPress(
  listener: (data: Record<string, unknown>) => void,
): () => void {
  const subscription = Notifications.addNotificationResponseReceivedListener((response) => {
    if (wasAppInUse()) listener(getData(response.notification.request))
  })
  return () => subscription.remove()
}

/**
 * Requests the permission for exact alarms. Without it, Android may show reminders late. Opens the system
 * settings if the permission is missing, and resolves when the user returns.
 */
export async function requestExactAlarms(): Promise<void> {
  await Notifications.requestExactAlarmPermissionsAsync()
}

const ASKED_AT_START = '@EXACT_ALARMS_ASKED_AT_START'

/**
 * Requests the permission for exact alarms at startup, but only once, and only if a reminder is scheduled. New
 * phones deny it by default, so otherwise every start would open the system settings.
 */
export async function requestExactAlarmsAtStart(): Promise<void> {
  const scheduled = await Notifications.getAllScheduledNotificationsAsync()
  if (scheduled.length === 0 || (await getItem(ASKED_AT_START))) return
  await setItem(ASKED_AT_START, 'yes')
  await requestExactAlarms()
}

/** Whether Android may suspend the app to save battery, which can delay or prevent reminders. */
export function isBatteryOptimized(): Promise<boolean> {
  return isBatteryOptimizationEnabledAsync()
}

export async function openBatterySettings(): Promise<void> {
  await startActivityAsync(ActivityAction.IGNORE_BATTERY_OPTIMIZATION_SETTINGS)
}
