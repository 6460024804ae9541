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
  date: number
  amount: Hundredths
}

type Category = Omit<AmountOfCategory, 'amount'>

/** The clock of whoever reads the report: its offset from UTC at some time, both in milliseconds. */
type OffsetAt = (time: number) => number

/** The amounts by day, week or month, newest first. */
function sumAmountByRange(rows: readonly Counted[], kind: RangeKind, offsetAt: OffsetAt) {
  // Years of transactions have few days: only those are looked up in the calendar.
  const days = new Map<number, Hundredths>()
  for (const { date, amount } of rows) {
    const day = Math.floor((date + offsetAt(date)) / DAY)
    days.set(day, (days.get(day) ?? 0) + amount)
  }

  const ranges = new Map<string, AmountOfTime>()
  for (const [day, amount] of [...days].sort(([one], [other]) => other - one)) {
    const { date, week, month, year } = calendarDay(day * DAY, 0)
    // The weeks of a report cover three months at most, so that a number stands for one week.
    const key = kind === 'month' ? `${year} ${month}` : { date, week }[kind]
    const range = ranges.get(`${key}`) ?? {
      ...{ date: null, week: null, month: null },
      [kind]: { date, week: week - 1, month }[kind],
      year,
      amount: 0,
    }
    ranges.set(`${key}`, { ...range, amount: range.amount + amount })
  }
  return [...ranges.values()]
    .filter(({ amount }) => amount !== 0)
    .map((range) => ({ ...range, amount: toAmount(range.amount) }))
}

/** What each of the categories adds up to, in their order, without those that have nothing. */
export function sumByCategory(
  rows: readonly Omit<Counted, 'date'>[],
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
export function reportSums(
  rows: readonly Counted[],
  { kind, categories, offsetAt }: ReportedAs,
): { amountsByType: AmountOfType[]; amountsByCategory: AmountOfCategory[] } {
  const sumType = (type: AmountOfType['type']): AmountOfType => {
    const ofType = rows.filter((row) => row.type === type)
    return {
      type,
      totalAmount: toAmount(sum(ofType.map(({ amount }) => amount))),
      amountsByTime: sumAmountByRange(ofType, kind, offsetAt),
    }
  }
  return {
    amountsByType: [sumType('EXPENSE'), sumType('INCOME')],
    amountsByCategory: sumByCategory(rows, categories).map((entry) => ({
      ...entry,
      amount: toAmount(entry.amount),
    })),
  }
}

interface ReportedAs {
  kind: RangeKind
  categories: readonly Category[]
  offsetAt: OffsetAt
}
