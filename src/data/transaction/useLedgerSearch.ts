import { useLayoutEffect, useState } from 'react'
import type { StoredRates } from '@/data/exchangeRate/rates'
import type { FoundTransactions, TransactionQuery } from './readLedger'
import { startSearch } from './startSearch'

/** Half a frame, in milliseconds: so long a search keeps everything else waiting. */
const TURN = 8
const PIECE = 200

/**
 * What a search leaves of the found transactions. A long ledger is looked through in turns, between which
 * the app answers to touches: the first hits are there at once, the others soon after.
 */
export function useLedgerSearch(
  found: FoundTransactions,
  query: TransactionQuery,
  storedRates: StoredRates,
): FoundTransactions {
  const [hits, setHits] = useState<FoundTransactions['transactions']>()
  const isSearching = Boolean(query.searchText?.trim())

  // biome-ignore lint/correctness/useExhaustiveDependencies: the rest of the query has led to what was found
  useLayoutEffect(() => {
    if (!isSearching) return setHits(undefined)
    const search = startSearch(found, query, storedRates)
    let timer: ReturnType<typeof setTimeout> | undefined
    const takeTurn = () => {
      const end = performance.now() + TURN
      let isLeft: boolean
      do isLeft = search.goOn(PIECE)
      while (isLeft && performance.now() < end)
      // Without a hit in the first turn the former list stays until all is known.
      const sections = isLeft && timer ? [] : search.sections()
      if (!isLeft || sections.length > 0) setHits(sections)
      if (isLeft) timer = setTimeout(takeTurn)
    }
    takeTurn()
    return () => clearTimeout(timer)
  }, [found, query.searchText])

  return isSearching && hits ? { ...found, transactions: hits } : found
}
