import { DAY_OF_WEEK } from '@/core/constants/weekDays'
import type { NotificationSettings, TransactionRemind } from '@/core/types/notification'
import { getTimeZoneOffsetNumber } from '@/core/utils/date'

/** What somebody has who never chose: its hour is the device's own. */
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

/** Only whole hours are stored; both ways take the same ones, so that a time comes back as it was set. */
const wholeHourOffset = () => Math.trunc(getTimeZoneOffsetNumber())

export const toStoredHour = (localHour: number) => (localHour - wholeHourOffset() + HOURS) % HOURS

const toLocalHour = (storedHour: number) => (storedHour + wholeHourOffset() + HOURS) % HOURS

/** Today's moment at which the device's clock shows the time of the reminder. */
export function localReminderTime({ hour, minute }: TransactionRemind) {
  const time = new Date()
  time.setHours(toLocalHour(hour), minute, 0, 0)
  return time
}
