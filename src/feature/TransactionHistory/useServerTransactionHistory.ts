import { useIsFocused } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useState } from 'react'
import { useIsOnline } from '@/core/server/useIsOnline'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getDeletedTransactionId, getEditedTransactionId } from '@/core/store/selectors/transaction'
import { useTrailingDebounce } from '@/core/utils/useTrailingDebounce'
import { useServerChangeListener } from '@/data/dashboard/useServerChangeListener'
import { TransactionQueryKeys } from '@/data/transaction/TransactionQueryKeys'
import type { TransactionView } from '@/data/transaction/transactionView'
import { useGetTransactionsAPI } from '@/data/transaction/useGetTransactionsAPI'
import { mergeTransactionSections } from './mergeTransactionSections'
import { removeTransactionFromPages, type TransactionPages } from './removeTransactionFromPages'
import { toFilterSortParams } from './toFilterSortParams'

/** Debounce delay in milliseconds, because several events can request the list at once. */
const RELOAD_DELAY = 100

/** Loads the transactions that match the filters from the server, page by page. */
export function useServerTransactionHistory(view: TransactionView) {
  const { isPaidRole } = useRole()
  const profile = useAppSelector(getSelectedAccountProfile)
  const filterSortParams = toFilterSortParams(view, profile)
  const queryKey = TransactionQueryKeys.transactions(filterSortParams)
  const isGroup = profile?.profileType === 'GROUP'
  const list = useGetTransactionsAPI({ filterSortParams, isGroup })
  const { data: pages = [], isFetchingNextPage, isFetchNextPageError } = list
  const queryClient = useQueryClient()

  const reload = useTrailingDebounce(list.refetch, RELOAD_DELAY)
  const isFocused = useIsFocused()
  const reloadIfShown = useEffectEvent(() => {
    if (isPaidRole && isFocused) reload()
  })
  const isOnline = useIsOnline()
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them requires a new list
  useEffect(() => reloadIfShown(), [isPaidRole, isFocused, isOnline, queryKey[0]])

  const deletedId = useAppSelector(getDeletedTransactionId)
  const editedId = useAppSelector(getEditedTransactionId)
  const removeFromList = useEffectEvent((id: string) =>
    queryClient.setQueryData<TransactionPages>(queryKey, (loaded) =>
      removeTransactionFromPages(loaded, id),
    ),
  )
  useEffect(() => {
    // Remove the deleted transaction at once, because the reload may take a while.
    if (deletedId) removeFromList(deletedId)
    if (deletedId || editedId) reloadIfShown()
  }, [deletedId, editedId])
  useServerChangeListener(reload, list)

  // Counts the pages that the user has scrolled to. Loading the next page would cancel a pending
  // reload, and deleted transactions would stay in the list. So it waits for the reload.
  const [key] = queryKey
  const [requested, setRequested] = useState({ key, pages: 1 })
  const needsNextPage = requested.key === key && requested.pages > pages.length
  const canLoadMore = list.hasNextPage && !list.isFetching && !isFetchNextPageError
  const loadMore = useEffectEvent(() => void list.fetchNextPage())
  useEffect(() => {
    if (needsNextPage && canLoadMore) loadMore()
  }, [needsNextPage, canLoadMore])

  return {
    sections: mergeTransactionSections(pages.flatMap(({ transactionGroups }) => transactionGroups)),
    totals: pages[0],
    isLoading: list.isPending,
    hasFailed: list.isError && pages.length === 0,
    hasMore: list.hasNextPage,
    isFetchingNextPage,
    onRetryMore: isFetchNextPageError ? () => void list.fetchNextPage() : undefined,
    reload,
    /** Reloads the list, starting with only its first page. */
    async handleRefresh() {
      setRequested({ key, pages: 1 })
      await queryClient.resetQueries({ queryKey })
      reload()
    },
    onEndReached: () => setRequested({ key, pages: pages.length + 1 }),
  }
}
