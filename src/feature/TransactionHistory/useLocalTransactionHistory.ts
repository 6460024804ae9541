/*
 * Runs a view's filters against the local transactions and wraps the result in the fields that the
 * server hook also returns, so a caller can treat both alike.
 */
import { useAppSelector } from '@/core/store/hooks'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import type { TransactionView } from '@/data/transaction/transactionView'
import { useLocalTransactions } from '@/data/transaction/useLocalTransactions'

/** Returns the transactions on this device that match the filters. Updates after each change. */
export function useLocalTransactionHistory(view: TransactionView) {
  const { startDate, endDate } = view.dateRange
  // Either end of the range can be null by itself, if that date is unset. The whole result also
  // serves as the totals below.
  const result = useLocalTransactions({
    searchText: view.searchWords,
    categories: [...view.expenseTypes, ...view.incomeTypes],
    tags: view.tags,
    range: { from: startDate || null, to: endDate || null },
    sort: view.sortOptions,
    currency: useAppSelector(getDefaultCurrency)?.code ?? '',
    isDeleted: view.showDeletedTransactions,
  })
  return {
    sections: result.transactions,
    totals: result,
    isLoading: result.isLoading ?? false,
    hasFailed: false,
    hasMore: false,
    isFetchingNextPage: false,
    onRetryMore: undefined,
    // Does nothing, but is present so that callers can call it without checking the source.
    reload() {},
    handleRefresh: undefined,
    onEndReached: undefined,
  }
}
