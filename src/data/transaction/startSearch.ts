import { createSearch } from '@/core/utils/fuzzySearch'
import type { StoredRates } from '@/data/exchangeRate/rates'
import { convertToSectionsFormat } from './convertToSectionsFormat'
import { type FoundTransactions, placeIn, reckonIn, type TransactionQuery } from './readLedger'
import type { StoredTransaction } from './storedTransaction'

type Rows = readonly StoredTransaction[]

const FIELDS = [
  ({ description }: StoredTransaction) => description,
  ({ tags }: StoredTransaction) => tags.map(({ tag }) => tag),
]

/** Neighbours with the same place in the list stand as they match the search. */
function arrangeTies(
  rows: Rows,
  placeOf: (row: StoredTransaction) => unknown,
  arrange: (ties: Rows) => Rows,
) {
  const arranged = [...rows]
  let start = 0
  for (let end = 1; end <= rows.length; end++) {
    const [first, next] = [rows[start], rows[end]]
    if (first && next && placeOf(first) === placeOf(next)) continue
    if (end - start > 1) {
      arrange(rows.slice(start, end)).forEach((row, index) => {
        arranged[start + index] = row
      })
    }
    start = end
  }
  return arranged
}

/**
 * Looks through found transactions for a text, as many at a time as the caller can wait for. It leaves
 * their totals alone, which are those of all that the filters select.
 */
export function startSearch(
  { transactionGroups: rows }: FoundTransactions,
  { searchText = '', sort, currency }: TransactionQuery,
  storedRates: StoredRates,
) {
  const { amountOf, sumOf } = reckonIn(currency, storedRates)
  const { hasWords, isLike, bestFirst } = createSearch(searchText, FIELDS)
  let isHit = hasWords
  let hits: Rows = []
  let next = 0

  return {
    /** Answers whether something is left to look through. */
    goOn(count: number) {
      hits = hits.concat(rows.slice(next, next + count).filter(isHit))
      next += count
      if (next < rows.length) return true
      if (hits.length > 0 || isHit === isLike) return false
      // No record has the typed words: now those count that look like them.
      isHit = isLike
      next = 0
      return true
    },
    /** What has been found so far. */
    sections: () =>
      convertToSectionsFormat(
        arrangeTies(hits, placeIn(sort, amountOf), bestFirst),
        sort.groupBy,
        sumOf,
      ),
  }
}
