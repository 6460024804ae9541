import { useIsFocused } from '@react-navigation/native'
import { onlineManager, useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import {
  getDefaultCurrency,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import { getDeletedTransactionId, getEditedTransactionId } from '@/core/store/selectors/transaction'
import { dateToTimestamp, getTimeZoneOffset } from '@/core/utils/date'
import { useTrailingDebounce } from '@/core/utils/useTrailingDebounce'
import type { TransactionFilterSortInput } from '@/data/transaction/serverTransaction'
import { TransactionQueryKeys } from '@/data/transaction/TransactionQueryKeys'
import type { TransactionView } from '@/data/transaction/transactionView'
import { useGetTransactionsAPI } from '@/data/transaction/useGetTransactionsAPI'
import { mergeSections } from './mergeSections'

/** Several things may ask for the list at a time: a new filter, the way back to the screen, a change. */
const PAUSE = 100

const idsOf = (members: TransactionView['paidBy']) => members.map(({ userId }) => userId)

const toInput = (
  view: TransactionView,
): Pick<TransactionFilterSortInput, 'filter' | 'sortGroup' | 'searchText'> => {
  const { startDate, endDate } = view.dateRange
  return {
    filter: {
      from: startDate ? dateToTimestamp(startDate) : null,
      to: endDate ? dateToTimestamp(endDate) : null,
      tags: view.tags,
      income: view.incomeTypes,
      expense: view.expenseTypes,
      showNoLongerInvolved: view.showNoLongerInvolved || undefined,
      showDeletedTransaction: view.showDeletedTransactions,
      paidBy: idsOf(view.paidBy),
      paidFor: idsOf(view.paidFor),
      sentTo: idsOf(view.sentTo),
      receivedFrom: idsOf(view.receivedFrom),
    },
    sortGroup: view.sortOptions,
    searchText: view.searchWords,
  }
}

/** What a view finds in a ledger of the server, page by page. */
export function useHistoryOnServer(view: TransactionView) {
  const queryClient = useQueryClient()
  const { isPaidRole } = useRole()
  const profile = useAppSelector(getSelectedAccountProfile)
  const currency = useAppSelector(getDefaultCurrency)?.code
  const { filter, ...input } = toInput(view)
  const filterSortParams = {
    ...input,
    filter: { ...filter, accountProfileId: profile?._id },
    currency,
    utcOffset: getTimeZoneOffset(),
  }
  const { data, isPending, isError, hasNextPage, isFetchingNextPage, fetchNextPage, refetch } =
    useGetTransactionsAPI({ filterSortParams, isGroup: profile?.profileType === 'GROUP' })

  const reload = useTrailingDebounce(refetch, PAUSE)
  const reloadIfShown = useEffectEvent(() => {
    if (isPaidRole && isFocused) reload()
  })
  const isFocused = useIsFocused()
  const isOnline = useSyncExternalStore(onlineManager.subscribe, () => onlineManager.isOnline())
  const [question] = TransactionQueryKeys.transactions(filterSortParams)
  // biome-ignore lint/correctness/useExhaustiveDependencies: all of them ask for the list
  useEffect(reloadIfShown, [isPaidRole, isFocused, isOnline, question])

  const deletedId = useAppSelector(getDeletedTransactionId)
  const editedId = useAppSelector(getEditedTransactionId)
  useEffect(() => {
    if (deletedId || editedId) reloadIfShown()
  }, [deletedId, editedId])

  return {
    sections: mergeSections(data?.flatMap(({ transactionGroups }) => transactionGroups) ?? []),
    totals: data?.[0],
    isLoading: isPending,
    hasFailed: isError && !data,
    isFetchingNextPage,
    reload,
    /** The list begins anew, with its first page. */
    async handleRefresh() {
      await queryClient.resetQueries({ queryKey: [question] })
      reload()
    },
    onEndReached() {
      if (hasNextPage && !isFetchingNextPage) fetchNextPage()
    },
  }
}
