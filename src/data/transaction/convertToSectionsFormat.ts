import { GROUP_BY } from '@/core/constants/sortCodes'
import { DAY } from '@/core/money/calendarDay'
import type { SectionId, TransactionSection } from '@/core/types/transaction'
import { dayjs } from '@/core/utils/dayjs'
import type { StoredTransaction } from './storedTransaction'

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
const GROUPINGS = new Map<number, Grouping>([
  [GROUP_BY.week, BY_WEEK],
  [GROUP_BY.month, BY_MONTH],
])

const groupingOf = (groupBy: number) => GROUPINGS.get(groupBy) ?? BY_DAY

/** The first moment of the section that a transaction belongs to, and that of the following one. */
export function periodOf(date: Date, groupBy: number) {
  const { startOf } = groupingOf(groupBy)
  return [startOf(date).getTime(), startOf(date, 1).getTime()] as const
}

type SumOf = (transactions: readonly StoredTransaction[], type: 'INCOME' | 'EXPENSE') => number

/** Its name and sums are worked out for those who ask: a long list has thousands of them. */
class Section implements TransactionSection<StoredTransaction> {
  readonly transactions: StoredTransaction[] = []
  private name: SectionId | undefined

  constructor(
    private readonly start: number,
    private readonly end: number,
    private readonly grouping: Grouping,
    private readonly sumOf: SumOf,
  ) {}

  covers(time: number) {
    return time >= this.start && time < this.end
  }

  /** The same each time: a heading in sight is not drawn again with every step of the list. */
  get groupId() {
    this.name ??= { ...NO_PERIOD, ...this.grouping.nameOf(new Date(this.start)) }
    return this.name
  }

  get totalIncome() {
    return this.sumOf(this.transactions, 'INCOME')
  }

  get totalExpense() {
    return this.sumOf(this.transactions, 'EXPENSE')
  }
}

/**
 * The sections of a list, in the order of their first rows. In a list by amount those of one day need
 * not stand together, and still share a section.
 */
export function convertToSectionsFormat(
  transactions: readonly StoredTransaction[],
  groupBy: number | null,
  sumOf: SumOf,
): TransactionSection<StoredTransaction>[] {
  if (transactions.length === 0) return []
  if (groupBy === null) {
    return [{ groupId: NO_PERIOD, totalIncome: 0, totalExpense: 0, transactions }]
  }

  const grouping = groupingOf(groupBy)
  const sections = new Map<number, Section>()
  /** By the days of Greenwich, which need no look at the calendar. */
  const known = new Map<number, Section>()
  let section: Section | undefined
  for (const transaction of transactions) {
    const time = transaction.date.getTime()
    const day = Math.floor(time / DAY)
    // Neighbours mostly share a section.
    if (!section?.covers(time)) section = known.get(day)
    if (!section?.covers(time)) {
      const [start, end] = periodOf(transaction.date, groupBy)
      section = sections.get(start) ?? new Section(start, end, grouping, sumOf)
      sections.set(start, section)
      known.set(day, section)
    }
    section.transactions.push(transaction)
  }
  return [...sections.values()]
}
