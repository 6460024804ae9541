import dayjs from 'dayjs'

export interface ReminderTrigger {
  /** The date and time of the first notification. */
  first: Date
  repeat: 'none' | 'daily' | 'weekly'
}

const DAYS_OF_WEEK = 7

/**
 * Returns the triggers of a reminder at a time of day on the given days of the week, from Monday (0) to Sunday
 * (6). Without days, the reminder is shown only once.
 */
export function getReminderTriggers(
  time: { hour: number; minute: number },
  days: number[],
  now = new Date(),
): ReminderTrigger[] {
  const base = dayjs(now).startOf('day').hour(time.hour).minute(time.minute)
  const isAhead = base.isAfter(now)
  if (days.length === 0 || days.length === DAYS_OF_WEEK) {
    const first = isAhead ? base : base.add(1, 'day')
    return [{ first: first.toDate(), repeat: days.length === 0 ? 'none' : 'daily' }]
  }
  const today = (base.day() + 6) % DAYS_OF_WEEK
  return days.map((day) => {
    const distance = (day - today + DAYS_OF_WEEK) % DAYS_OF_WEEK
    const isPastToday = distance === 0 && !isAhead
    const first = base.add(isPastToday ? DAYS_OF_WEEK : distance, 'day')
    return { first: first.toDate(), repeat: 'weekly' }
  })
}
