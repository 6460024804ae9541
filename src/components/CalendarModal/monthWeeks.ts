import type { Dayjs } from 'dayjs'

const days = (count: number) => Array.from({ length: count }, (_, index) => index)

/** Six weeks from the Monday on or before the first of a month: every month fits, and none jumps. */
export function monthWeeks(month: Dayjs) {
  const monday = month.startOf('month').startOf('isoWeek')
  return days(6).map((week) => days(7).map((day) => monday.add(week * 7 + day, 'day')))
}
