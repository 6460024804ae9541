import { toAmount, toHundredths } from '@/core/money/hundredths'
import { useAppSelector } from '@/core/store/hooks'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import { DEFAULT_SORT } from '@/data/transaction/transactionView'
import { useLocalTransactions } from '@/data/transaction/useLocalTransactions'
import type { TimeRange } from './DashboardQueryKeys'

/** Returns the selected profile's transactions on the device and their totals, for a period or for all time. */
export function useLocalTotals(timeRange?: TimeRange) {
  const currency = useAppSelector(getDefaultCurrency)?.code ?? ''
  const found = useLocalTransactions({ range: timeRange, sort: DEFAULT_SORT, currency })
  const { totalIncome, totalExpense } = found
  return {
    totalBudget: toAmount(toHundredths(totalIncome) - toHundredths(totalExpense)),
    totalIncome,
    totalExpense,
    /** Newest first. */
    transactions: found.transactionGroups,
  }
}
