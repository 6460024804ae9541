import { useLayoutEffect, useState } from 'react'
import type { StoredRates } from '@/data/exchangeRate/rates'
import type { FoundTransactions, TransactionQuery } from './readLedger'
import { startSearch } from './startSearch'

/** Half a frame, in milliseconds: so long a search keeps everything else waiting. */
const TURN = 8
const PIECE = 200

interface Hits {
  /** For what they were found. */
  question: string
  sections: FoundTransactions['transactions']
}

const NOTHING_YET: Hits = { question: '', sections: [] }

/**
 * What a search leaves of the found transactions. A long ledger is looked through in turns, between which
 * the app answers to touches: the first hits are there at once, the others soon after.
 */
export function useLedgerSearch(
  found: FoundTransactions,
  query: TransactionQuery,
  storedRates: StoredRates,
): FoundTransactions & { isLoading?: boolean } {
  const isSearching = Boolean(query.searchText?.trim())
  // A screen that opens with a search has no former list to show meanwhile.
  const [hits, setHits] = useState(isSearching ? NOTHING_YET : undefined)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the rest of the query has led to what was found
  useLayoutEffect(() => {
    if (!isSearching) return setHits(undefined)
    const question = JSON.stringify(query)
    const search = startSearch(found, query, storedRates)
    let timer: ReturnType<typeof setTimeout> | undefined
    const takeTurn = () => {
      const end = performance.now() + TURN
      let isLeft: boolean
      do isLeft = search.goOn(PIECE)
      while (isLeft && performance.now() < end)
      // The first hits are shown of a new question alone. A list that follows its records stays as it is
      // until all is known: a shorter one would lose the place to which somebody has scrolled.
      const isNew = !timer && hits?.question !== question
      const sections = isLeft && !isNew ? [] : search.sections()
      if (!isLeft || sections.length > 0) setHits({ question, sections })
      if (isLeft) timer = setTimeout(takeTurn)
    }
    takeTurn()
    return () => clearTimeout(timer)
  }, [found, query.searchText])

  return hits ? { ...found, transactions: hits.sections, isLoading: hits === NOTHING_YET } : found
}
