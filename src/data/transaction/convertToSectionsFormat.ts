import { GROUP_BY } from '@/core/constants/sortCodes'
import { DAY } from '@/core/money/calendarDay'
import type { SectionId, TransactionSection } from '@/core/types/transaction'
import { dayjs } from '@/core/utils/dayjs'
import type { StoredTransaction } from './storedTransaction'

const NO_PERIOD: SectionId = { date: null, week: null, month: null, year: null }

/**
 * Defines the sections of a list: days, weeks or months. `getStart` returns the start of the section that contains a
 * day. With `offset: 1`, it returns the start of the next section.
 */
interface Grouping {
  getStart: (day: Date, offset?: number) => Date
  getName: (start: Date) => Partial<SectionId>
}

const twoDigits = (part: number) => String(part).padStart(2, '0')

// Use `Date`, because the date library is too slow for thousands of transactions.
const startOfDay = (day: Date, addedDays: number) =>
  new Date(day.getFullYear(), day.getMonth(), day.getDate() + addedDays)

const BY_DAY: Grouping = {
  getStart: (day, offset = 0) => startOfDay(day, offset),
  getName: (day) => ({
    date: [day.getFullYear(), twoDigits(day.getMonth() + 1), twoDigits(day.getDate())].join('-'),
  }),
}

const BY_WEEK: Grouping = {
  getStart: (day, offset = 0) => startOfDay(day, offset * 7 - ((day.getDay() + 6) % 7)),
  getName: (start) => ({ week: dayjs(start).isoWeek(), year: dayjs(start).isoWeekYear() }),
}

const BY_MONTH: Grouping = {
  getStart: (day, offset = 0) => new Date(day.getFullYear(), day.getMonth() + offset),
  getName: (start) => ({ month: start.getMonth() + 1, year: start.getFullYear() }),
}

/** The groupings by `groupBy` code. Lists with any other code are grouped by day. */
const GROUPINGS = new Map<number, Grouping>([
  [GROUP_BY.week, BY_WEEK],
  [GROUP_BY.month, BY_MONTH],
])

const getGrouping = (groupBy: number) => GROUPINGS.get(groupBy) ?? BY_DAY

/** Returns the timestamps at which the section with this date and the next section begin. */
export function getSectionPeriod(date: Date, groupBy: number) {
  const { getStart } = getGrouping(groupBy)
  return [getStart(date).getTime(), getStart(date, 1).getTime()] as const
}

type GetTotal = (transactions: readonly StoredTransaction[], type: 'INCOME' | 'EXPENSE') => number

/**
 * A section of a list. A long list has thousands of sections, so their names and totals are only computed when they are
 * read.
 */
class Section implements TransactionSection<StoredTransaction> {
  readonly transactions: StoredTransaction[] = []
  private name: SectionId | undefined

  constructor(
    private readonly start: number,
    private readonly end: number,
    private readonly grouping: Grouping,
    private readonly getTotal: GetTotal,
  ) {}

  covers(time: number) {
    return time >= this.start && time < this.end
  }

  /** Always returns the same object, so that the section's heading does not re-render when the list grows. */
  get groupId() {
    this.name ??= { ...NO_PERIOD, ...this.grouping.getName(new Date(this.start)) }
    return this.name
  }

  get totalIncome() {
    return this.getTotal(this.transactions, 'INCOME')
  }

  get totalExpense() {
    return this.getTotal(this.transactions, 'EXPENSE')
  }
}

/**
 * Groups transactions into sections, which are ordered by their first transaction. In a list sorted by amount, a
 * section collects all transactions of a day, even if they are not adjacent.
 */
export function convertToSectionsFormat(
  transactions: readonly StoredTransaction[],
  groupBy: number | null,
  getTotal: GetTotal,
): TransactionSection<StoredTransaction>[] {
  if (transactions.length === 0) return []
  if (groupBy === null) {
    return [{ groupId: NO_PERIOD, totalIncome: 0, totalExpense: 0, transactions }]
  }

  const grouping = getGrouping(groupBy)
  const sections = new Map<number, Section>()
  /** Caches the section of each UTC day, because the start of a section is slower to compute. */
  const sectionsByDay = new Map<number, Section>()
  let section: Section | undefined
  for (const transaction of transactions) {
    const time = transaction.date.getTime()
    const day = Math.floor(time / DAY)
    // Check the previous section first, because adjacent transactions usually belong together.
    if (!section?.covers(time)) section = sectionsByDay.get(day)
    if (!section?.covers(time)) {
      const [start, end] = getSectionPeriod(transaction.date, groupBy)
      section = sections.get(start) ?? new Section(start, end, grouping, getTotal)
      sections.set(start, section)
      sectionsByDay.set(day, section)
    }
    section.transactions.push(transaction)
  }
  return [...sections.values()]
}
