/*
 * Delivers recent transactions in one shape from either the local ledger or the server, depending
 * on the role.
 */
import { useRole } from '@/core/session/useRole'
import { RECENT_COUNT, useGetRecentTransactions } from '@/data/dashboard/useGetRecentTransactions'
import { useLocalTotals } from '@/data/dashboard/useLocalTotals'
import { toTransaction } from '@/data/transaction/storedTransaction'

/** Returns the latest transactions of the selected profile. */
export function useRecentTransactions() {
  const { isPaidRole } = useRole()
  const { transactions } = useLocalTotals()
  const { data, isLoading, isLoadingError } = useGetRecentTransactions()

  // Cuts the list before converting, so at most RECENT_COUNT entries are converted. The cut keeps
  // the front of the list, so its order matters.
  if (!isPaidRole) {
    return {
      recentTransactions: transactions.slice(0, RECENT_COUNT).map(toTransaction),
      loading: false,
      hasFailed: false,
    }
  }
  return {
    recentTransactions: data ?? [],
    loading: isLoading,
    hasFailed: isLoadingError,
  }
}
