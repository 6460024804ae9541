import { lruMemoize } from '@reduxjs/toolkit'
import { convert } from '@/core/money/exchange'
import { type Hundredths, toAmount, toHundredths } from '@/core/money/hundredths'
import type {
  Transaction,
  TransactionSection,
  TransactionSort,
  TransactionType,
} from '@/core/types/transaction'
import { deepEqual } from '@/core/utils/deepEqual'
import { fuzzySearch } from '@/core/utils/fuzzySearch'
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
  transactions: readonly TransactionSection[]
  /** What the filters select, as one list. */
  transactionGroups: readonly Transaction[]
}

const BY_DATE = 1
const BY_AMOUNT = 2

const toTime = (moment: Moment) => new Date(moment).getTime()

function filter(stored: readonly StoredTransaction[], query: LedgerQuery) {
  const { userId, accountProfileId, categories = [], tags = [], range, isDeleted = false } = query
  const [from, to] =
    range?.from != null && range.to != null
      ? [toTime(range.from), toTime(range.to)]
      : [Number.NEGATIVE_INFINITY, Number.POSITIVE_INFINITY]
  return stored.filter(
    (row) =>
      row.accountProfileId === accountProfileId &&
      row.userId === userId &&
      row.isDeleted === isDeleted &&
      row.date.getTime() >= from &&
      row.date.getTime() <= to &&
      (categories.length > 0 ? categories.includes(row.category) : row.category !== '') &&
      (tags.length === 0 || row.tags.some(({ tag }) => tags.includes(tag))),
  )
}

/** Equal rows keep their order, and so do all of them when the sort is none that is known. */
function sort(
  rows: readonly DeviceTransaction[],
  { sortBy, orderBy }: TransactionSort,
  amountOf: (row: Transaction) => Hundredths,
) {
  const places: Record<number, (row: DeviceTransaction) => number> = {
    [BY_DATE]: ({ date }) => Math.floor(date / 1000),
    [BY_AMOUNT]: amountOf,
  }
  const placeOf = places[sortBy]
  if (!placeOf) return rows
  // The code of a descending order is that of the sort with a 1 behind it.
  const direction = orderBy === sortBy * 10 + 1 ? -1 : 1
  return rows
    .map((row) => ({ row, place: direction * placeOf(row) }))
    .sort((one, other) => one.place - other.place)
    .map(({ row }) => row)
}

function find(
  query: LedgerQuery,
  stored: readonly StoredTransaction[],
  storedRates: StoredRates,
): FoundTransactions {
  const rates = toRates(storedRates)
  const amountOf = ({ amount, currency }: Transaction) =>
    convert(toHundredths(amount), currency, query.currency, rates) ?? 0
  const sumOf = (rows: readonly Transaction[], type: TransactionType) =>
    toAmount(
      rows.reduce(
        (total, row) => (row.type === type && !row.isDeleted ? total + amountOf(row) : total),
        0,
      ),
    )

  const rows = filter(stored, query).map(toTransaction)
  const searched = fuzzySearch(rows, query.searchText ?? '', ['description', 'tags'])
  const sorted = sort(searched, query.sort, amountOf)
  return {
    totalExpense: sumOf(rows, 'EXPENSE'),
    totalIncome: sumOf(rows, 'INCOME'),
    transactions: convertToSectionsFormat(sorted, query.sort.groupBy, sumOf),
    transactionGroups: query.searchText ? rows : sorted,
  }
}

/**
 * Finds transactions of the device in their sections, with their sums. Asked the same again while no
 * record has changed, it answers the same object without looking.
 */
export const findTransactions = lruMemoize(find, { equalityCheck: deepEqual, maxSize: 4 })
