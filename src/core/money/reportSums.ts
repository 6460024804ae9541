import type { AmountOfCategory, AmountOfTime, AmountOfType } from '@/core/types/report'
import { calendarDay, DAY } from './calendarDay.ts'
import { type Hundredths, sum, toAmount } from './hundredths.ts'

/** What a report has a bar for. */
export type RangeKind = 'date' | 'week' | 'month'

/** From how many whole days on a period is told by weeks, and by months. */
interface Lengths {
  week: number
  month: number
}

/** For periods without a name: the person's own, and all time. */
const ANY_PERIOD: Lengths = { week: 28, month: 92 }

/**
 * For whoever is not told a period's name: every February goes by weeks and every quarter by months,
 * as the charts of the named periods expect it.
 */
export const NAMED_PERIOD: Lengths = { week: 27, month: 89 }

export function rangeKind(from: number, to: number, { week, month } = ANY_PERIOD): RangeKind {
  const days = Math.floor(Math.abs(to - from) / DAY)
  if (days < week) return 'date'
  return days < month ? 'week' : 'month'
}

/** What a report counts of a transaction; all of one currency. */
interface Counted {
  type: string
  category: string
  amount: Hundredths
}

type Category = Omit<AmountOfCategory, 'amount'>

interface ReportedAs<Row> {
  kind: RangeKind
  categories: readonly Category[]
  /** By the clock of whoever reads the report, counted from 1 January 1970. */
  dayOf: (row: Row) => number
}

/** The days, weeks or months up to a day. Nothing else is asked of the calendar for each day. */
const COUNTS: Record<RangeKind, (day: number) => number> = {
  date: (day) => day,
  // The first day was a Thursday.
  week: (day) => Math.floor((day + 3) / 7),
  month: (day) => {
    const date = new Date(day * DAY)
    return date.getUTCFullYear() * 12 + date.getUTCMonth()
  },
}

function toAmountOfTime(kind: RangeKind, day: number, amount: Hundredths): AmountOfTime {
  const { date, week, month, year } = calendarDay(day * DAY)
  return {
    date: null,
    week: null,
    month: null,
    [kind]: { date, week: week - 1, month }[kind],
    year,
    amount: toAmount(amount),
  }
}

/** The amounts by day, week or month, newest first. */
function sumAmountByRange<Row extends Counted>(
  rows: readonly Row[],
  { kind, dayOf }: Pick<ReportedAs<Row>, 'kind' | 'dayOf'>,
): AmountOfTime[] {
  const days = new Map<number, Hundredths>()
  for (const row of rows) {
    const day = dayOf(row)
    days.set(day, (days.get(day) ?? 0) + row.amount)
  }

  const ranges = new Map<number, { newestDay: number; amount: Hundredths }>()
  for (const [day, amount] of [...days].sort(([one], [other]) => other - one)) {
    const count = COUNTS[kind](day)
    const range = ranges.get(count)
    if (range) range.amount += amount
    else ranges.set(count, { newestDay: day, amount })
  }
  return [...ranges.values()]
    .filter(({ amount }) => amount !== 0)
    .map(({ newestDay, amount }) => toAmountOfTime(kind, newestDay, amount))
}

/** What each of the categories adds up to, in their order, without those that have nothing. */
export function sumByCategory(
  rows: readonly Counted[],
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

/** The figures of a report, the same on the device and on the server. */
export function reportSums<Row extends Counted>(
  rows: readonly Row[],
  as: ReportedAs<Row>,
): { amountsByType: AmountOfType[]; amountsByCategory: AmountOfCategory[] } {
  const sumType = (type: AmountOfType['type']): AmountOfType => {
    const ofType = rows.filter((row) => row.type === type)
    return {
      type,
      totalAmount: toAmount(sum(ofType.map(({ amount }) => amount))),
      amountsByTime: sumAmountByRange(ofType, as),
    }
  }
  return {
    amountsByType: [sumType('EXPENSE'), sumType('INCOME')],
    amountsByCategory: sumByCategory(rows, as.categories).map((entry) => ({
      ...entry,
      amount: toAmount(entry.amount),
    })),
  }
}
