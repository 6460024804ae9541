import { GROUP_BY } from '@/core/constants/sortCodes'
import type { RangeKind } from '@/core/money/reportSums'
import type { AmountOfTime } from '@/core/types/report'
import { dayjs } from '@/core/utils/dayjs'
import { getSectionPeriod } from '@/data/transaction/convertToSectionsFormat'

const getRangeStart = (kind: RangeKind, time: number) =>
  getSectionPeriod(new Date(time), GROUP_BY[kind])[0]

/** Returns the start of each day, week or month that overlaps with the period. */
export function getRangeStarts(kind: RangeKind, from: number, to: number): Date[] {
  const starts: Date[] = []
  let [start, next] = getSectionPeriod(new Date(from), GROUP_BY[kind])
  while (start <= to) {
    starts.push(new Date(start))
    ;[start, next] = getSectionPeriod(new Date(next), GROUP_BY[kind])
  }
  return starts
}

/** Whether `start` is the start of the current day, week or month. */
export const isStartOfCurrentRange = (kind: RangeKind, start: Date) =>
  start.getTime() === getRangeStart(kind, Date.now())

/**
 * Returns whether an amount in a report is the total of a day, a week or a month. Returns undefined if the report does
 * not contain this information.
 */
export function getAmountRangeKind({ date, month, week }: AmountOfTime): RangeKind | undefined {
  if (date != null) return 'date'
  if (month != null) return 'month'
  return week == null ? undefined : 'week'
}

/** Whether an amount is the total of the day, week or month that begins at `start`. */
export function isAmountInRange({ date, week, month, year }: AmountOfTime, start: Date) {
  if (date != null) return date === dayjs(start).format('YYYY-MM-DD')
  if (month != null) return month === start.getMonth() + 1 && Number(year) === start.getFullYear()
  return week != null && week + 1 === dayjs(start).isoWeek()
}
