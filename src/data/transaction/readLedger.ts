import { SORT_BY } from '@/core/constants/sortCodes'
import { convert } from '@/core/money/exchange'
import { type Hundredths, toAmount, toHundredths } from '@/core/money/hundredths'
import type { TransactionSection, TransactionSort, TransactionType } from '@/core/types/transaction'
import { type StoredRates, toRates } from '@/data/exchangeRate/rates'
import { convertToSectionsFormat } from './convertToSectionsFormat'
import type { StoredTransaction } from './storedTransaction'

type Moment = Date | string | number

export interface TransactionQuery {
  searchText?: string
  /** Their codes; none for all. */
  categories?: readonly string[]
  /** Names, of which a transaction has to have one; none for all. */
  tags?: readonly string[]
  /** Both ends belong to it. Unless both are given it is all time. */
  range?: { from?: Moment | null; to?: Moment | null }
  sort: TransactionSort
  /** The code in which sums are given and amounts compared. */
  currency: string
  /** Only the deleted ones in place of all others. */
  isDeleted?: boolean
}

/** Whose ledger is read. */
export interface LedgerQuery extends TransactionQuery {
  userId: string
  accountProfileId: string
}

export interface FoundTransactions {
  /** Of all that the filters select, whatever the search leaves of them. */
  totalExpense: number
  totalIncome: number
  transactions: readonly TransactionSection<StoredTransaction>[]
  /** What the filters select, as one list. */
  transactionGroups: readonly StoredTransaction[]
}

/** The code of a descending order is that of the sort with a 1 behind it. */
export const isDescending = ({ sortBy, orderBy }: Pick<TransactionSort, 'sortBy' | 'orderBy'>) =>
  orderBy === sortBy * 10 + 1

const toTime = (moment: Moment) => new Date(moment).getTime()

/** The first and the last millisecond that a query asks for. */
export const rangeOf = ({ range }: Pick<TransactionQuery, 'range'>) =>
  range?.from != null && range.to != null
    ? ([toTime(range.from), toTime(range.to)] as const)
    : ([Number.NEGATIVE_INFINITY, Number.POSITIVE_INFINITY] as const)

/** The records that a query selects, in the order in which they are stored. */
export function filterLedger(
  stored: readonly StoredTransaction[],
  query: Omit<LedgerQuery, 'searchText' | 'sort' | 'currency'>,
) {
  const { userId, accountProfileId, categories = [], tags = [], isDeleted = false } = query
  const [from, to] = rangeOf(query)
  const isAllTime = from === Number.NEGATIVE_INFINITY
  const isInRange = (time: number) => time >= from && time <= to
  return stored.filter(
    (row) =>
      row.accountProfileId === accountProfileId &&
      row.userId === userId &&
      row.isDeleted === isDeleted &&
      (isAllTime || isInRange(row.date.getTime())) &&
      (categories.length > 0 ? categories.includes(row.category) : row.category !== '') &&
      (tags.length === 0 || row.tags.some(({ tag }) => tags.includes(tag))),
  )
}

type AmountOf = (row: StoredTransaction) => Hundredths | undefined

const secondOf = ({ date }: StoredTransaction) => Math.floor(date.getTime() / 1000)

/** By what the rows of a list are sorted. */
export const placeIn = ({ sortBy }: TransactionSort, amountOf: AmountOf) =>
  sortBy === SORT_BY.amount ? amountOf : secondOf

/** Puts rows in their order. Equal ones keep theirs. */
function arrange(rows: StoredTransaction[], sort: TransactionSort, amountOf: AmountOf) {
  const direction = isDescending(sort) ? -1 : 1
  if (sort.sortBy !== SORT_BY.amount) {
    return rows.sort((one, other) => direction * (secondOf(one) - secondOf(other)))
  }

  // Dates mostly are in order. Amounts never are, and sorted as numbers they take half the time.
  const rowsOf = new Map<number, StoredTransaction[]>()
  for (const row of rows) {
    const amount = amountOf(row)
    // Money without a rate is neither much nor little: it stands last in both directions.
    const place = amount === undefined ? Number.POSITIVE_INFINITY : direction * amount
    const equal = rowsOf.get(place)
    if (equal) equal.push(row)
    else rowsOf.set(place, [row])
  }
  const places = Float64Array.from([...rowsOf.keys()]).sort()
  return [...places].flatMap((place) => rowsOf.get(place) ?? [])
}

/** How amounts are compared and added up in the wanted currency. */
export function reckonIn(wanted: string, storedRates: StoredRates) {
  const rates = toRates(storedRates)
  const amountOf: AmountOf = ({ amount, currency }) =>
    convert(toHundredths(amount), currency, wanted, rates)
  /** By type. Deleted ones count nowhere. */
  const sumUp = (rows: readonly StoredTransaction[]) => {
    const sums: Record<TransactionType, Hundredths> = {
      EXPENSE: 0,
      INCOME: 0,
      SEND_MONEY: 0,
      GROUP_EXPENSE: 0,
    }
    for (const row of rows) if (!row.isDeleted) sums[row.type] += amountOf(row) ?? 0
    return sums
  }
  const sumOf = (rows: readonly StoredTransaction[], type: TransactionType) =>
    toAmount(sumUp(rows)[type])
  return { amountOf, sumUp, sumOf }
}

/** What the filters select of the device's transactions, in sections and with their sums. */
export function readLedger(
  query: LedgerQuery,
  stored: readonly StoredTransaction[],
  storedRates: StoredRates,
): FoundTransactions {
  const { amountOf, sumUp, sumOf } = reckonIn(query.currency, storedRates)
  const rows = arrange(filterLedger(stored, query), query.sort, amountOf)
  const { EXPENSE, INCOME } = sumUp(rows)
  return {
    totalExpense: toAmount(EXPENSE),
    totalIncome: toAmount(INCOME),
    transactions: convertToSectionsFormat(rows, query.sort.groupBy, sumOf),
    transactionGroups: rows,
  }
}
