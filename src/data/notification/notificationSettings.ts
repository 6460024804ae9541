import { DAY_OF_WEEK } from '@/core/constants/weekDays'
import type { NotificationSettings, TransactionRemind } from '@/core/types/notification'
import { getTimeZoneOffsetNumber } from '@/core/utils/date'

/** The settings of a user who has never changed them. Unlike a stored hour, this hour is in local time. */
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
 * Returns the UTC offset without its minutes. Both conversions use it, so that a time does not change when it is
 * saved.
 */
const getWholeHourOffset = () => Math.trunc(getTimeZoneOffsetNumber())

export const toStoredHour = (localHour: number) =>
  (localHour - getWholeHourOffset() + HOURS) % HOURS

const toLocalHour = (storedHour: number) => (storedHour + getWholeHourOffset() + HOURS) % HOURS

/** Returns today's date with the reminder's time on the device's clock. */
export function getLocalReminderTime({ hour, minute }: TransactionRemind) {
  const time = new Date()
  time.setHours(toLocalHour(hour), minute, 0, 0)
  return time
}
