import { convert } from '@/core/money/exchange'
import { type Hundredths, sum, toAmount, toHundredths } from '@/core/money/hundredths'
import type {
  Transaction,
  TransactionSection,
  TransactionSort,
  TransactionType,
} from '@/core/types/transaction'
import { createSearch } from '@/core/utils/fuzzySearch'
import { type StoredRates, toRates } from '@/data/exchangeRate/rates'
import { convertToSectionsFormat } from './convertToSectionsFormat'
import { type DeviceTransaction, type StoredTransaction, toTransaction } from './storedTransaction'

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
  transactions: readonly TransactionSection<DeviceTransaction>[]
  /** What the filters select, as one list. */
  transactionGroups: readonly DeviceTransaction[]
}

export const BY_DATE = 1
const BY_AMOUNT = 2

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
  return stored.filter(
    (row) =>
      row.date.getTime() >= from &&
      row.date.getTime() <= to &&
      row.accountProfileId === accountProfileId &&
      row.userId === userId &&
      row.isDeleted === isDeleted &&
      (categories.length > 0 ? categories.includes(row.category) : row.category !== '') &&
      (tags.length === 0 || row.tags.some(({ tag }) => tags.includes(tag))),
  )
}

/** Sorts what a search leaves of the rows: of equal ones the better match stands first. */
function arrange(
  rows: readonly DeviceTransaction[],
  { sortBy, orderBy }: TransactionSort,
  amountOf: (row: Transaction) => Hundredths | undefined,
  distanceOf: (row: DeviceTransaction) => number = () => 0,
) {
  const places: Record<number, (row: DeviceTransaction) => number | undefined> = {
    [BY_DATE]: ({ date }) => Math.floor(date / 1000),
    [BY_AMOUNT]: amountOf,
  }
  const placeOf = places[sortBy] ?? (() => 0)
  const direction = isDescending({ sortBy, orderBy }) ? -1 : 1
  const found: { row: DeviceTransaction; distance: number; place: number }[] = []
  for (const row of rows) {
    const distance = distanceOf(row)
    if (distance === 1) continue
    const place = placeOf(row)
    // Money without a rate is neither much nor little: it stands last in both directions.
    found.push({ row, distance, place: place === undefined ? Infinity : direction * place })
  }
  return found
    .sort((one, other) => one.place - other.place || one.distance - other.distance)
    .map(({ row }) => row)
}

/** How amounts are compared and added up in the wanted currency. */
function reckonIn(wanted: string, storedRates: StoredRates) {
  const rates = toRates(storedRates)
  const amountOf = ({ amount, currency }: Transaction) =>
    convert(toHundredths(amount), currency, wanted, rates)
  const sumOf = (rows: readonly Transaction[], type: TransactionType) => {
    let total: Hundredths = 0
    for (const row of rows) {
      if (row.type === type && !row.isDeleted) total += amountOf(row) ?? 0
    }
    return toAmount(total)
  }
  return { amountOf, sumOf }
}

/** The sums of a list by those of its days, weeks or months. */
export const addUp = (sections: readonly TransactionSection[]) => ({
  totalExpense: total(sections.map(({ totalExpense }) => totalExpense)),
  totalIncome: total(sections.map(({ totalIncome }) => totalIncome)),
})

const total = (amounts: readonly number[]) => toAmount(sum(amounts.map(toHundredths)))

/** What the filters select of the device's transactions, in sections and with their sums. */
export function readLedger(
  query: LedgerQuery,
  stored: readonly StoredTransaction[],
  storedRates: StoredRates,
): FoundTransactions {
  const { amountOf, sumOf } = reckonIn(query.currency, storedRates)
  const rows = arrange(filterLedger(stored, query).map(toTransaction), query.sort, amountOf)
  const sections = convertToSectionsFormat(rows, query.sort.groupBy, sumOf)
  // One list without periods has no sums of its own.
  const totals =
    query.sort.groupBy === null
      ? { totalExpense: sumOf(rows, 'EXPENSE'), totalIncome: sumOf(rows, 'INCOME') }
      : addUp(sections)
  return { ...totals, transactions: sections, transactionGroups: rows }
}

/** Leaves of what was found the rows that look like the searched text. */
export function searchIn(
  found: FoundTransactions,
  { searchText = '', sort, currency }: LedgerQuery,
  storedRates: StoredRates,
): FoundTransactions {
  const { amountOf, sumOf } = reckonIn(currency, storedRates)
  const distanceOf = createSearch<DeviceTransaction>(searchText, ['description', 'tags'])
  const rows = arrange(found.transactionGroups, sort, amountOf, distanceOf)
  return { ...found, transactions: convertToSectionsFormat(rows, sort.groupBy, sumOf) }
}
