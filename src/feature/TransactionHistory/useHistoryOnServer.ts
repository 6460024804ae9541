import { useIsFocused } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useState } from 'react'
import { useIsOnline } from '@/core/server/useIsOnline'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getDeletedTransactionId, getEditedTransactionId } from '@/core/store/selectors/transaction'
import { useTrailingDebounce } from '@/core/utils/useTrailingDebounce'
import { useServerChanges } from '@/data/dashboard/useServerChanges'
import { TransactionQueryKeys } from '@/data/transaction/TransactionQueryKeys'
import type { TransactionView } from '@/data/transaction/transactionView'
import { useGetTransactionsAPI } from '@/data/transaction/useGetTransactionsAPI'
import { mergeSections } from './mergeSections'
import { toFilterSortParams } from './toFilterSortParams'
import { type TransactionPages, withoutTransaction } from './withoutTransaction'

/** Several things may ask for the list at a time: a new filter, the way back to the screen, a change. */
const PAUSE = 100

/** What a view finds in a ledger of the server, page by page. */
export function useHistoryOnServer(view: TransactionView) {
  const { isPaidRole } = useRole()
  const profile = useAppSelector(getSelectedAccountProfile)
  const filterSortParams = toFilterSortParams(view, profile)
  const queryKey = TransactionQueryKeys.transactions(filterSortParams)
  const isGroup = profile?.profileType === 'GROUP'
  const list = useGetTransactionsAPI({ filterSortParams, isGroup })
  const { data: pages = [], isFetchingNextPage, isFetchNextPageError } = list
  const queryClient = useQueryClient()

  const reload = useTrailingDebounce(list.refetch, PAUSE)
  const isFocused = useIsFocused()
  const reloadIfShown = useEffectEvent(() => {
    if (isPaidRole && isFocused) reload()
  })
  const isOnline = useIsOnline()
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them asks for the list anew
  useEffect(() => reloadIfShown(), [isPaidRole, isFocused, isOnline, queryKey[0]])

  const deletedId = useAppSelector(getDeletedTransactionId)
  const editedId = useAppSelector(getEditedTransactionId)
  const takeOut = useEffectEvent((id: string) =>
    queryClient.setQueryData<TransactionPages>(queryKey, (loaded) =>
      withoutTransaction(loaded, id),
    ),
  )
  useEffect(() => {
    // The new list may be long in coming, and what is deleted is gone.
    if (deletedId) takeOut(deletedId)
    if (deletedId || editedId) reloadIfShown()
  }, [deletedId, editedId])
  useServerChanges(reload, list)

  // How far somebody has read. The next page waits for a reload that is under way: asked for at once, it
  // would put an end to that, and what was deleted would stay in the list.
  const [key] = queryKey
  const [wanted, setWanted] = useState({ key, pages: 1 })
  const isMoreWanted = wanted.key === key && wanted.pages > pages.length
  const canLoadMore = list.hasNextPage && !list.isFetching && !isFetchNextPageError
  const loadMore = useEffectEvent(() => void list.fetchNextPage())
  useEffect(() => {
    if (isMoreWanted && canLoadMore) loadMore()
  }, [isMoreWanted, canLoadMore])

  return {
    sections: mergeSections(pages.flatMap(({ transactionGroups }) => transactionGroups)),
    totals: pages[0],
    isLoading: list.isPending,
    hasFailed: list.isError && pages.length === 0,
    hasMore: list.hasNextPage,
    isFetchingNextPage,
    onRetryMore: isFetchNextPageError ? () => void list.fetchNextPage() : undefined,
    reload,
    /** The list begins anew, with its first page. */
    async handleRefresh() {
      setWanted({ key, pages: 1 })
      await queryClient.resetQueries({ queryKey })
      reload()
    },
    onEndReached: () => setWanted({ key, pages: pages.length + 1 }),
  }
}
