import { SORT_BY } from '@/core/constants/sortCodes'
import { convertHundredths } from '@/core/money/convertCurrency'
import { type Hundredths, toAmount, toHundredths } from '@/core/money/hundredths'
import type {
  Transaction,
  TransactionSection,
  TransactionSort,
  TransactionType,
} from '@/core/types/transaction'
import { type StoredRates, toExchangeRates } from '@/data/exchangeRate/exchangeRates'
import { convertToSectionsFormat } from './convertToSectionsFormat'
import type { StoredTransaction } from './storedTransaction'

type Moment = Date | string | number

export interface TransactionQuery {
  searchText?: string
  /** Category codes. Empty for all categories. */
  categories?: readonly string[]
  /** Tag names. Selects transactions with at least one of these tags, or all transactions if empty. */
  tags?: readonly string[]
  /** The period, including both ends. If an end is missing, the query selects transactions of all time. */
  range?: { from?: Moment | null; to?: Moment | null }
  sort: TransactionSort
  /** All amounts are converted to this currency for totals and for sorting. */
  currency: string
  /** Whether to select only deleted transactions. By default, they are left out. */
  isDeleted?: boolean
}

/** A query for the transactions of one profile. */
export interface LedgerQuery extends TransactionQuery {
  userId: string
  accountProfileId: string
}

export interface FoundTransactions {
  /** The total of all transactions that match the filters, even if they do not match the search text. */
  totalExpense: number
  totalIncome: number
  transactions: readonly TransactionSection<StoredTransaction>[]
  /** All transactions that match the filters, without sections. */
  transactionGroups: readonly StoredTransaction[]
}

/**
 * Whether a list is sorted in descending order. The last digit of `orderBy` is 1 for descending and 0 for ascending
 * order.
 */
export const isDescending = ({ sortBy, orderBy }: Pick<TransactionSort, 'sortBy' | 'orderBy'>) =>
  orderBy === sortBy * 10 + 1

const toTimestamp = (moment: Moment) => new Date(moment).getTime()

/** Returns the first and the last timestamp of a query's period. */
export const getTimeRange = ({ range }: Pick<TransactionQuery, 'range'>) =>
  range?.from != null && range.to != null
    ? ([toTimestamp(range.from), toTimestamp(range.to)] as const)
    : ([Number.NEGATIVE_INFINITY, Number.POSITIVE_INFINITY] as const)

/** Returns the transactions that match the filters of a query, in their original order. */
export function filterStoredTransactions(
  storedTransactions: readonly StoredTransaction[],
  query: Omit<LedgerQuery, 'searchText' | 'sort' | 'currency'>,
) {
  const { userId, accountProfileId, categories = [], tags = [], isDeleted = false } = query
  const [from, to] = getTimeRange(query)
  const isAllTime = from === Number.NEGATIVE_INFINITY
  const isInRange = (time: number) => time >= from && time <= to
  return storedTransactions.filter(
    (row) =>
      row.accountProfileId === accountProfileId &&
      row.userId === userId &&
      row.isDeleted === isDeleted &&
      (isAllTime || isInRange(row.date.getTime())) &&
      (categories.length > 0 ? categories.includes(row.category) : row.category !== '') &&
      (tags.length === 0 || row.tags.some(({ tag }) => tags.includes(tag))),
  )
}

type GetAmount = (row: Pick<StoredTransaction, 'amount' | 'currency'>) => Hundredths | undefined

const getSecond = ({ date }: StoredTransaction) => Math.floor(date.getTime() / 1000)

/** Returns a function that gets the value by which a transaction is sorted: its amount or its date. */
export const createSortValueGetter = ({ sortBy }: TransactionSort, getAmount: GetAmount) =>
  sortBy === SORT_BY.amount ? getAmount : getSecond

/** Sorts transactions. Transactions with the same amount or date keep their order. */
function sortRows(rows: StoredTransaction[], sort: TransactionSort, getAmount: GetAmount) {
  const direction = isDescending(sort) ? -1 : 1
  if (sort.sortBy !== SORT_BY.amount) {
    return rows.sort((one, other) => direction * (getSecond(one) - getSecond(other)))
  }

  // Sort the different amounts as plain numbers, which is twice as fast as sorting transactions by amount.
  const rowsByPosition = new Map<number, StoredTransaction[]>()
  for (const row of rows) {
    const amount = getAmount(row)
    // Amounts without an exchange rate come last in both directions.
    const position = amount === undefined ? Number.POSITIVE_INFINITY : direction * amount
    const equal = rowsByPosition.get(position)
    if (equal) equal.push(row)
    else rowsByPosition.set(position, [row])
  }
  const positions = Float64Array.from([...rowsByPosition.keys()]).sort()
  return [...positions].flatMap((position) => rowsByPosition.get(position) ?? [])
}

/** Returns functions that convert amounts to the target currency and add them up. */
export function createAmountCalculator(targetCurrency: string, storedRates: StoredRates) {
  const rates = toExchangeRates(storedRates)
  const getAmount: GetAmount = ({ amount, currency }) =>
    convertHundredths(toHundredths(amount), currency, targetCurrency, rates)
  /** Returns the total of each transaction type. Skips deleted transactions. */
  const sumByType = (
    rows: readonly Pick<Transaction, 'amount' | 'currency' | 'type' | 'isDeleted'>[],
  ) => {
    const sums: Record<TransactionType, Hundredths> = {
      EXPENSE: 0,
      INCOME: 0,
      SEND_MONEY: 0,
      GROUP_EXPENSE: 0,
    }
    for (const row of rows) if (!row.isDeleted) sums[row.type] += getAmount(row) ?? 0
    return sums
  }
  const getTotal = (rows: readonly StoredTransaction[], type: TransactionType) =>
    toAmount(sumByType(rows)[type])
  return { getAmount, sumByType, getTotal }
}

/** Selects the transactions on the device that match a query's filters, and returns them in sections with totals. */
export function queryStoredTransactions(
  query: LedgerQuery,
  storedTransactions: readonly StoredTransaction[],
  storedRates: StoredRates,
): FoundTransactions {
  const { getAmount, sumByType, getTotal } = createAmountCalculator(query.currency, storedRates)
  const rows = sortRows(filterStoredTransactions(storedTransactions, query), query.sort, getAmount)
  const { EXPENSE, INCOME } = sumByType(rows)
  return {
    totalExpense: toAmount(EXPENSE),
    totalIncome: toAmount(INCOME),
    transactions: convertToSectionsFormat(rows, query.sort.groupBy, getTotal),
    transactionGroups: rows,
  }
}
