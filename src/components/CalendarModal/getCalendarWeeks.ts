import type { Dayjs } from 'dayjs'

const createIndexes = (count: number) => Array.from({ length: count }, (_, index) => index)

/** Returns the days of a calendar page: six full weeks, starting on the Monday on or before the 1st. */
export function getCalendarWeeks(month: Dayjs) {
  const monday = month.startOf('month').startOf('isoWeek')
  return createIndexes(6).map((week) =>
    createIndexes(7).map((day) => monday.add(week * 7 + day, 'day')),
  )
}
