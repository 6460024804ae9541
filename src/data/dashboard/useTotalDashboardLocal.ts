import { toAmount, toHundredths } from '@/core/money/hundredths'
import { useAppSelector } from '@/core/store/hooks'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import { DEFAULT_SORT } from '@/data/transaction/transactionView'
import { useTransactionsRealm } from '@/data/transaction/useTransactionsRealm'
import type { TimeRange } from './DashboardQueryKeys'

/** What the selected profile's ledger on the device comes to, in a period or in all time. */
export function useTotalDashboardLocal(range?: TimeRange) {
  const currency = useAppSelector(getDefaultCurrency)?.code ?? ''
  const found = useTransactionsRealm({ range, sort: DEFAULT_SORT, currency })
  const { totalIncome, totalExpense } = found
  return {
    totalBudget: toAmount(toHundredths(totalIncome) - toHundredths(totalExpense)),
    totalIncome,
    totalExpense,
    /** The newest first. */
    transactions: found.transactionGroups,
  }
}
