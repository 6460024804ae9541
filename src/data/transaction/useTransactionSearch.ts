import { useLayoutEffect, useState } from 'react'
import type { StoredRates } from '@/data/exchangeRate/exchangeRates'
import { createTransactionSearch } from './createTransactionSearch'
import type { FoundTransactions, TransactionQuery } from './queryStoredTransactions'

/** In milliseconds. After this time, the search pauses, so that the app can respond to input. */
const TIME_SLICE = 8
const ROWS_PER_STEP = 200

interface Hits {
  /** The query to which these results belong. */
  queryKey: string
  sections: FoundTransactions['transactions']
}

const NO_HITS_YET: Hits = { queryKey: '', sections: [] }

/**
 * Filters transactions by the query's search text. The search runs in short time slices, so that the app can respond to
 * input. Returns the first results while the search is still running.
 */
export function useTransactionSearch(
  foundTransactions: FoundTransactions,
  query: TransactionQuery,
  storedRates: StoredRates,
): FoundTransactions & { isLoading?: boolean } {
  const isSearching = Boolean(query.searchText?.trim())
  // If the screen opens with a search text, start with an empty list instead of the unfiltered one.
  const [hits, setHits] = useState(isSearching ? NO_HITS_YET : undefined)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the other parts of the query only change `foundTransactions`
  useLayoutEffect(() => {
    if (!isSearching) return setHits(undefined)
    const queryKey = JSON.stringify(query)
    const search = createTransactionSearch(foundTransactions, query, storedRates)
    let timer: ReturnType<typeof setTimeout> | undefined
    const searchTimeSlice = () => {
      const end = performance.now() + TIME_SLICE
      let hasMore: boolean
      do hasMore = search.searchNext(ROWS_PER_STEP)
      while (hasMore && performance.now() < end)
      // Show incomplete results only for a new query. After a change of the transactions, keep the old list until the
      // search has finished, because a shorter list would lose the scroll position.
      const isNew = !timer && hits?.queryKey !== queryKey
      const sections = hasMore && !isNew ? [] : search.getSections()
      if (!hasMore || sections.length > 0) setHits({ queryKey, sections })
      if (hasMore) timer = setTimeout(searchTimeSlice)
    }
    searchTimeSlice()
    return () => clearTimeout(timer)
  }, [foundTransactions, query.searchText])

  return hits
    ? { ...foundTransactions, transactions: hits.sections, isLoading: hits === NO_HITS_YET }
    : foundTransactions
}
