import { SORT_BY } from '@/core/constants/sortCodes'
import { toAmount, toHundredths } from '@/core/money/hundredths'
import type { TransactionSection } from '@/core/types/transaction'
import type { StoredRates } from '@/data/exchangeRate/exchangeRates'
import { getSectionPeriod } from './convertToSectionsFormat'
import { createTransactionSearch } from './createTransactionSearch'
import {
  type FoundTransactions,
  getTimeRange,
  isDescending,
  type LedgerQuery,
  queryStoredTransactions,
} from './queryStoredTransactions'
import type { StoredTransaction } from './storedTransaction'

interface CachedResult {
  key: string
  query: LedgerQuery
  stored: readonly StoredTransaction[]
  storedRates: StoredRates
  found: FoundTransactions
}

/**
 * The number of cached results. Each mounted screen that shows transactions needs one, because its filters may differ.
 */
const MAX_CACHED_RESULTS = 8

/** If more transactions than this have changed, the result is computed again instead of being updated. */
const MAX_CHANGES = 20

/** The latest results, starting with the most recently used one. */
let cachedResults: readonly CachedResult[] = []

/**
 * Compares two versions of a list. Skips their common start and end, and returns the remaining transactions of each
 * version.
 */
function findDifference(before: readonly StoredTransaction[], after: readonly StoredTransaction[]) {
  const shorter = Math.min(before.length, after.length)
  let start = 0
  while (start < shorter && before[start] === after[start]) start++
  let end = 0
  while (end < shorter - start && before.at(-1 - end) === after.at(-1 - end)) end++
  return {
    removed: before.slice(start, before.length - end),
    added: after.slice(start, after.length - end),
  }
}

const getFirstDate = ({ transactions: [first] }: TransactionSection<StoredTransaction>) =>
  Number(first?.date)

/** Updates a cached result after transactions have changed. */
function updateResult(
  { query, found, ...cached }: CachedResult,
  stored: readonly StoredTransaction[],
) {
  const { sortBy, groupBy } = query.sort
  const { removed, added } = findDifference(cached.stored, stored)
  const changed = [...removed, ...added]
  const isByPeriod = sortBy === SORT_BY.date && groupBy !== null
  if (!isByPeriod || changed.length > MAX_CHANGES) {
    return queryStoredTransactions(query, stored, cached.storedRates)
  }

  // Rebuild only the days, weeks or months that have changed.
  const [from, to] = getTimeRange(query)
  let sections = found.transactions
  for (const [start, end] of new Map(changed.map(({ date }) => getSectionPeriod(date, groupBy)))) {
    const range = { from: Math.max(from, start), to: Math.min(to, end - 1) }
    const { transactions } = queryStoredTransactions(
      { ...query, range },
      stored,
      cached.storedRates,
    )
    const earlier = sections.filter((section) => getFirstDate(section) < start)
    const later = sections.filter((section) => getFirstDate(section) >= end)
    sections = isDescending(query.sort)
      ? [...later, ...transactions, ...earlier]
      : [...earlier, ...transactions, ...later]
  }
  const before = queryStoredTransactions(query, removed, cached.storedRates)
  const now = queryStoredTransactions(query, added, cached.storedRates)
  const updateTotal = (total: 'totalExpense' | 'totalIncome') =>
    toAmount(toHundredths(found[total]) - toHundredths(before[total]) + toHundredths(now[total]))
  return {
    totalExpense: updateTotal('totalExpense'),
    totalIncome: updateTotal('totalIncome'),
    transactions: sections,
    transactionGroups: sections.flatMap(({ transactions }) => transactions),
  }
}

/**
 * Returns the cache key of a query. A missing filter has the same key as an empty filter. The key contains the UTC
 * offset, because the days of the sections are different in another time zone.
 */
const createKey = (query: LedgerQuery) =>
  JSON.stringify([
    ...[query.userId, query.accountProfileId, query.searchText ?? '', query.isDeleted ?? false],
    ...[query.categories ?? [], query.tags ?? [], getTimeRange(query), query.currency],
    ...[query.sort.sortBy, query.sort.orderBy, query.sort.groupBy],
    new Date().getTimezoneOffset(),
  ])

/**
 * Finds transactions on the device, and returns them in sections with totals. The latest results are cached. After a
 * change, only the affected sections are computed again.
 */
export function findTransactions(
  query: LedgerQuery,
  storedTransactions: readonly StoredTransaction[],
  storedRates: StoredRates,
): FoundTransactions {
  const key = createKey(query)
  const cached = cachedResults.find(
    (entry) => entry.storedRates === storedRates && entry.key === key,
  )
  const found = getResult(query, storedTransactions, storedRates, cached)
  const others = cachedResults.filter((entry) => entry !== cached)
  cachedResults = [{ key, query, stored: storedTransactions, storedRates, found }, ...others].slice(
    0,
    MAX_CACHED_RESULTS,
  )
  return found
}

function getResult(
  query: LedgerQuery,
  stored: readonly StoredTransaction[],
  storedRates: StoredRates,
  cached: CachedResult | undefined,
) {
  if (cached?.stored === stored) return cached.found
  if (query.searchText?.trim()) {
    // The search text does not affect the totals, so reuse the cached result without a search text.
    const filtered = findTransactions({ ...query, searchText: '' }, stored, storedRates)
    const search = createTransactionSearch(filtered, query, storedRates)
    while (search.searchNext(filtered.transactionGroups.length)) {}
    return { ...filtered, transactions: search.getSections() }
  }
  return cached ? updateResult(cached, stored) : queryStoredTransactions(query, stored, storedRates)
}
