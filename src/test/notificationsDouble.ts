// Stands in for `@/core/platform/notifications`.

/** The hours of the reminders that the system holds. */
let planned: number[] = []

export const plannedHours = () => planned

export async function cancelAllNotifications() {
  planned = []
}

export async function scheduleNotifications(_: unknown, triggers: { first: Date }[]) {
  planned.push(...triggers.map(({ first }) => first.getHours()))
}

export const requestExactAlarms = async () => {}
export const requestNotificationPermission = async () => true
export const isBatteryOptimized = async () => false
