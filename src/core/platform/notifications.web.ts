/*
 * Stands in for the notification functions in the browser: requests go to `recordDeviceRequest`
 * with their arguments, and nothing is scheduled or shown. Questions about permission and battery
 * get a fixed false.
 */
import { recordDeviceRequest } from './deviceRequests'
import type { NotificationContent } from './notifications'
import type { ReminderTrigger } from './reminderTriggers'

// A closed page cannot show notifications, so these functions only record the request.

export async function requestNotificationPermission(): Promise<boolean> {
  recordDeviceRequest('requestNotificationPermission')
  return false
}

export async function scheduleNotifications(
  content: NotificationContent,
  triggers: ReminderTrigger[],
): Promise<void> {
  recordDeviceRequest('scheduleNotifications', { content, triggers })
}

export async function cancelAllNotifications(): Promise<void> {
  recordDeviceRequest('cancelAllNotifications')
}

export function subscribeToNotificationPress(
  _listener: (data: Record<string, unknown>) => void,
): () => void {
  // The listener is never called, but callers still get a function they can call to unsubscribe.
  return () => {}
}

export async function requestExactAlarms(): Promise<void> {
  recordDeviceRequest('requestExactAlarms')
}

/**
 * The same function, so a request at startup is also recorded as `requestExactAlarms`, and on
 * every call.
 */
export const requestExactAlarmsAtStart = requestExactAlarms

export async function isBatteryOptimized(): Promise<boolean> {
  return false
}

export async function openBatterySettings(): Promise<void> {
  recordDeviceRequest('openBatterySettings')
}
