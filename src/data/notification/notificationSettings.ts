import { DAY_OF_WEEK } from '@/core/constants/weekDays'
import type { NotificationSettings, TransactionRemind } from '@/core/types/notification'
import { getTimeZoneOffsetNumber } from '@/core/utils/date'

/** The default settings. The hour is in local time, while the hours in stored settings are in UTC. */
export const NOTIFICATION_SETTINGS_DEFAULT: NotificationSettings = {
  addTransactionRemind: {
    hour: 21,
    minute: 0,
    days: DAY_OF_WEEK.map(({ key }) => key),
    isReminded: true,
  },
  tutorialRemind: true,
  updateRemind: true,
}

const HOURS = 24

/**
 * Returns the UTC offset in whole hours. Reminders are stored with the hour in UTC, but with the minute in local time.
 */
const getWholeHourOffset = () => Math.trunc(getTimeZoneOffsetNumber())

export const convertToUtcHour = (localHour: number) =>
  (localHour - getWholeHourOffset() + HOURS) % HOURS

const toLocalHour = (storedHour: number) => (storedHour + getWholeHourOffset() + HOURS) % HOURS

/** Returns today's date with the time of the reminder in the device's time zone. */
export function getLocalReminderTime({ hour, minute }: TransactionRemind) {
  const time = new Date()
  time.setHours(toLocalHour(hour), minute, 0, 0)
  return time
}
