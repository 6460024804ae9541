import { createFuzzySearch } from '@/core/utils/fuzzySearch'
import type { StoredRates } from '@/data/exchangeRate/exchangeRates'
import { convertToSectionsFormat } from './convertToSectionsFormat'
import {
  createAmountCalculator,
  createSortValueGetter,
  type FoundTransactions,
  type TransactionQuery,
} from './queryStoredTransactions'
import type { StoredTransaction } from './storedTransaction'

type Rows = readonly StoredTransaction[]

const FIELDS = [
  ({ description }: StoredTransaction) => description,
  ({ tags }: StoredTransaction) => tags.map(({ tag }) => tag),
]

/** Puts the best matches first among transactions with the same date or amount. */
function sortTies(
  rows: Rows,
  getPosition: (row: StoredTransaction) => unknown,
  sort: (ties: Rows) => Rows,
) {
  const sorted = [...rows]
  let start = 0
  for (let end = 1; end <= rows.length; end++) {
    const [first, next] = [rows[start], rows[end]]
    if (first && next && getPosition(first) === getPosition(next)) continue
    if (end - start > 1) {
      sort(rows.slice(start, end)).forEach((row, index) => {
        sorted[start + index] = row
      })
    }
    start = end
  }
  return sorted
}

/**
 * Creates a text search for transactions. Call `searchNext` repeatedly. Each call searches only some transactions, so
 * that the app can respond to input in between.
 */
export function createTransactionSearch(
  { transactionGroups: rows }: FoundTransactions,
  { searchText = '', sort, currency }: TransactionQuery,
  storedRates: StoredRates,
) {
  const { getAmount, getTotal } = createAmountCalculator(currency, storedRates)
  const { hasWords, isLike, sortByMatch } = createFuzzySearch(searchText, FIELDS)
  let isMatch = hasWords
  let matches: Rows = []
  let next = 0

  return {
    /** Searches the next `count` transactions. Returns whether there are more to search. */
    searchNext(count: number) {
      matches = matches.concat(rows.slice(next, next + count).filter(isMatch))
      next += count
      if (next < rows.length) return true
      if (matches.length > 0 || isMatch === isLike) return false
      // No transaction contains the typed words, so search again for similar words.
      isMatch = isLike
      next = 0
      return true
    },
    /** Returns the transactions found so far, in sections. */
    getSections: () =>
      convertToSectionsFormat(
        sortTies(matches, createSortValueGetter(sort, getAmount), sortByMatch),
        sort.groupBy,
        getTotal,
      ),
  }
}
