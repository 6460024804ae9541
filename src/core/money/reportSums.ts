import type { AmountOfCategory, AmountOfTime, AmountOfType } from '@/core/types/report'
import { DAY, toCalendarDay } from './calendarDay.ts'
import { type Hundredths, sumHundredths, toAmount } from './hundredths.ts'

/** The period that one bar of a report's chart covers. */
export type RangeKind = 'date' | 'week' | 'month'

/** How many days a report must cover to group its amounts by week or by month instead of by day. */
interface GroupingThresholds {
  week: number
  month: number
}

/** For custom periods and "all the time". */
const DEFAULT_THRESHOLDS: GroupingThresholds = { week: 28, month: 92 }

/**
 * For the server, which knows the dates of a period but not its name. The chart of "this month" expects weeks
 * and the chart of "this quarter" expects months, even for February and the shortest quarter.
 */
export const NAMED_PERIOD_THRESHOLDS: GroupingThresholds = { week: 27, month: 89 }

/** Returns whether a report groups its amounts by day, week or month. */
export function chooseRangeKind(
  startTime: number,
  endTime: number,
  { week, month } = DEFAULT_THRESHOLDS,
): RangeKind {
  const days = Math.floor(Math.abs(endTime - startTime) / DAY)
  if (days < week) return 'date'
  return days < month ? 'week' : 'month'
}

/** The fields of a transaction that a report sums up. All amounts must be in the same currency. */
interface ReportRow {
  type: string
  category: string
  amount: Hundredths
}

type Category = Omit<AmountOfCategory, 'amount'>

interface ReportOptions<Row> {
  kind: RangeKind
  categories: readonly Category[]
  /** Returns the day of a transaction in the user's time zone, as the number of days since 1 January 1970. */
  getDay: (row: Row) => number
}

/**
 * Converts a day to the number of its day, week or month, so that amounts can be grouped by it. `toCalendarDay`
 * is too slow to call for every day of a report.
 */
const RANGE_INDEXES: Record<RangeKind, (day: number) => number> = {
  date: (day) => day,
  // 1 January 1970 was a Thursday.
  week: (day) => Math.floor((day + 3) / 7),
  month: (day) => {
    const date = new Date(day * DAY)
    return date.getUTCFullYear() * 12 + date.getUTCMonth()
  },
}

function toAmountOfTime(kind: RangeKind, day: number, amount: Hundredths): AmountOfTime {
  const { date, week, month, year } = toCalendarDay(day * DAY)
  return {
    date: null,
    week: null,
    month: null,
    [kind]: { date, week: week - 1, month }[kind],
    year,
    amount: toAmount(amount),
  }
}

/** Sums up the amounts by day, week or month, newest first. */
function sumAmountByRange<Row extends ReportRow>(
  rows: readonly Row[],
  { kind, getDay }: Pick<ReportOptions<Row>, 'kind' | 'getDay'>,
): AmountOfTime[] {
  const sumsByDay = new Map<number, Hundredths>()
  for (const row of rows) {
    const day = getDay(row)
    sumsByDay.set(day, (sumsByDay.get(day) ?? 0) + row.amount)
  }

  const ranges = new Map<number, { newestDay: number; amount: Hundredths }>()
  for (const [day, amount] of [...sumsByDay].sort(([one], [other]) => other - one)) {
    const rangeIndex = RANGE_INDEXES[kind](day)
    const range = ranges.get(rangeIndex)
    if (range) range.amount += amount
    else ranges.set(rangeIndex, { newestDay: day, amount })
  }
  return [...ranges.values()]
    .filter(({ amount }) => amount !== 0)
    .map(({ newestDay, amount }) => toAmountOfTime(kind, newestDay, amount))
}

/** Sums up the amounts by category, in the given order. Categories without amounts are left out. */
export function sumByCategory(
  rows: readonly ReportRow[],
  categories: readonly Category[],
): (Category & { amount: Hundredths })[] {
  const sums = new Map<string, Hundredths>()
  for (const { type, category, amount } of rows) {
    const key = `${type} ${category}`
    sums.set(key, (sums.get(key) ?? 0) + amount)
  }
  return categories
    .map((entry) => ({ ...entry, amount: sums.get(`${entry.type} ${entry.category}`) ?? 0 }))
    .filter(({ amount }) => amount > 0)
}

/** Calculates the totals of a report. The app and the server share it, so that their reports agree. */
export function calculateReportSums<Row extends ReportRow>(
  rows: readonly Row[],
  options: ReportOptions<Row>,
): { amountsByType: AmountOfType[]; amountsByCategory: AmountOfCategory[] } {
  const sumType = (type: AmountOfType['type']): AmountOfType => {
    const rowsOfType = rows.filter((row) => row.type === type)
    return {
      type,
      totalAmount: toAmount(sumHundredths(rowsOfType.map(({ amount }) => amount))),
      amountsByTime: sumAmountByRange(rowsOfType, options),
    }
  }
  return {
    amountsByType: [sumType('EXPENSE'), sumType('INCOME')],
    amountsByCategory: sumByCategory(rows, options.categories).map((entry) => ({
      ...entry,
      amount: toAmount(entry.amount),
    })),
  }
}
