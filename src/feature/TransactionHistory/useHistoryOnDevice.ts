/*
 * Translates a view's filters into a query on local data and returns the result with the same
 * fields as the server hook.
 */
import { useAppSelector } from '@/core/store/hooks'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import type { TransactionView } from '@/data/transaction/transactionView'
import { useTransactionsRealm } from '@/data/transaction/useTransactionsRealm'

/** What a view finds in the ledger of the device. It is there at once, and follows every change. */
export function useHistoryOnDevice(view: TransactionView) {
  const { startDate, endDate } = view.dateRange
  // Expense and income types go into one category list. An unset date becomes null, so a view with
  // only a start date has a range whose end is null.
  const found = useTransactionsRealm({
    searchText: view.searchWords,
    categories: [...view.expenseTypes, ...view.incomeTypes],
    tags: view.tags,
    range: { from: startDate || null, to: endDate || null },
    sort: view.sortOptions,
    currency: useAppSelector(getDefaultCurrency)?.code ?? '',
    isDeleted: view.showDeletedTransactions,
  })
  return {
    sections: found.transactions,
    totals: found,
    isLoading: found.isLoading ?? false,
    hasFailed: false,
    hasMore: false,
    isFetchingNextPage: false,
    onRetryMore: undefined,
    // Nothing to fetch again, and with hasMore false there are no further pages to ask for.
    reload() {},
    handleRefresh: undefined,
    onEndReached: undefined,
  }
}
