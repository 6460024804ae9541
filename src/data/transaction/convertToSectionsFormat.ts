import type { SectionId, Transaction, TransactionSection } from '@/core/types/transaction'
import { dayjs } from '@/core/utils/dayjs'
import type { DeviceTransaction } from './storedTransaction'

const NO_PERIOD: SectionId = { date: null, week: null, month: null, year: null }

/** Where the period of a day begins and, `next` to it, where the following one does. */
interface Grouping {
  startOf: (day: Date, next?: number) => Date
  nameOf: (start: Date) => Partial<SectionId>
}

const twoDigits = (part: number) => String(part).padStart(2, '0')

// In a list by amount each row may ask for its period: the date library would take some frames for that.
const startOfDay = (day: Date, moved: number) =>
  new Date(day.getFullYear(), day.getMonth(), day.getDate() + moved)

const BY_DAY: Grouping = {
  startOf: (day, next = 0) => startOfDay(day, next),
  nameOf: (day) => ({
    date: [day.getFullYear(), twoDigits(day.getMonth() + 1), twoDigits(day.getDate())].join('-'),
  }),
}

const BY_WEEK: Grouping = {
  startOf: (day, next = 0) => startOfDay(day, next * 7 - ((day.getDay() + 6) % 7)),
  nameOf: (start) => ({ week: dayjs(start).isoWeek(), year: dayjs(start).isoWeekYear() }),
}

const BY_MONTH: Grouping = {
  startOf: (day, next = 0) => new Date(day.getFullYear(), day.getMonth() + next),
  nameOf: (start) => ({ month: start.getMonth() + 1, year: start.getFullYear() }),
}

/** By the `groupBy` of a sort; any other one is by day. */
const GROUPINGS = new Map([
  [2, BY_WEEK],
  [3, BY_MONTH],
])

const groupingOf = (groupBy: number) => GROUPINGS.get(groupBy) ?? BY_DAY

/** The first moment of the section that a transaction belongs to, and that of the following one. */
export function periodOf(date: Date, groupBy: number) {
  const { startOf } = groupingOf(groupBy)
  return [startOf(date).getTime(), startOf(date, 1).getTime()] as const
}

/**
 * The sections of a list, in the order of their first rows. In a list by amount those of one day need
 * not stand together, and still share a section.
 */
export function convertToSectionsFormat(
  transactions: readonly DeviceTransaction[],
  groupBy: number | null,
  sumOf: (transactions: readonly Transaction[], type: 'INCOME' | 'EXPENSE') => number,
): TransactionSection<DeviceTransaction>[] {
  if (transactions.length === 0) return []
  if (groupBy === null) {
    return [{ groupId: NO_PERIOD, totalIncome: 0, totalExpense: 0, transactions }]
  }

  const sections = new Map<number, DeviceTransaction[]>()
  let [start, end] = [0, 0]
  let section: DeviceTransaction[] = []
  for (const transaction of transactions) {
    // Neighbours mostly share a section, and need no look at the calendar.
    if (transaction.date < start || transaction.date >= end) {
      ;[start, end] = periodOf(new Date(transaction.date), groupBy)
      section = sections.get(start) ?? []
      sections.set(start, section)
    }
    section.push(transaction)
  }
  return [...sections].map(([first, rows]) => ({
    groupId: { ...NO_PERIOD, ...groupingOf(groupBy).nameOf(new Date(first)) },
    totalIncome: sumOf(rows, 'INCOME'),
    totalExpense: sumOf(rows, 'EXPENSE'),
    transactions: rows,
  }))
}
