import type { Dayjs } from 'dayjs'

const createIndexes = (count: number) => Array.from({ length: count }, (_, index) => index)

/** Returns six weeks, starting on the Monday on or before the first of the month. Every month fits into six. */
export function getMonthWeeks(month: Dayjs) {
  const monday = month.startOf('month').startOf('isoWeek')
  return createIndexes(6).map((week) =>
    createIndexes(7).map((day) => monday.add(week * 7 + day, 'day')),
  )
}
