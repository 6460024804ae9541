// Replaces `@/core/platform/notifications` in tests.

/** The hours at which reminders are scheduled. */
let scheduledHours: number[] = []

export const getScheduledHours = () => scheduledHours

export async function cancelAllNotifications() {
  scheduledHours = []
}

export async function scheduleNotifications(_: unknown, triggers: { first: Date }[]) {
  scheduledHours.push(...triggers.map(({ first }) => first.getHours()))
}

export const requestExactAlarms = async () => {}
export const requestNotificationPermission = async () => true
export const isBatteryOptimized = async () => false
