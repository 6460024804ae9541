import { keepRequest } from './deviceRequests'
import type { NotificationContent } from './notifications'
import type { ReminderTrigger } from './reminderTriggers'

// A page that is closed can remind nobody, so nothing here promises a notification.

export async function requestNotificationPermission(): Promise<boolean> {
  keepRequest('requestNotificationPermission')
  return false
}

export async function scheduleNotifications(
  content: NotificationContent,
  triggers: ReminderTrigger[],
): Promise<void> {
  keepRequest('scheduleNotifications', { content, triggers })
}

export async function cancelAllNotifications(): Promise<void> {
  keepRequest('cancelAllNotifications')
}

export function listenNotificationPress(
  _listener: (data: Record<string, unknown>) => void,
): () => void {
  return () => {}
}

export async function requestExactAlarms(): Promise<void> {
  keepRequest('requestExactAlarms')
}

export const requestExactAlarmsAtStart = requestExactAlarms

export async function isBatteryOptimized(): Promise<boolean> {
  return false
}

export async function openBatterySettings(): Promise<void> {
  keepRequest('openBatterySettings')
}
