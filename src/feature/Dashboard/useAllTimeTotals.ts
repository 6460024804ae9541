/*
 * Picks the source of the all-time totals and gives them one shape. Without a paid role they come
 * from the local totals, otherwise from server queries. Left and right mean expense and income, or
 * debt and receivable for a group on a paid role.
 */
import { useRole } from '@/core/session/useRole'
import { useGetTotalBudget } from '@/data/dashboard/useGetTotalBudget'
import { useGetTotalDebtReceivable } from '@/data/dashboard/useGetTotalDebtReceivable'
import { useGetTotalExpenseIncome } from '@/data/dashboard/useGetTotalExpenseIncome'
import { useLocalTotals } from '@/data/dashboard/useLocalTotals'
import { useCurrency } from '@/data/exchangeRate/useCurrency'

/** Returns the all-time totals of the selected profile. */
export function useAllTimeTotals(isGroup: boolean) {
  const { isPaidRole } = useRole()
  const { isExchangeRateReady } = useCurrency()
  const localTotals = useLocalTotals()
  const budget = useGetTotalBudget()
  const flow = useGetTotalExpenseIncome()
  const balance = useGetTotalDebtReceivable()

  // This return has to follow all the hooks above, which must run in every render. Local totals
  // need neither loading nor exchange rates.
  if (!isPaidRole) {
    const { totalBudget, totalExpense, totalIncome } = localTotals
    return {
      totalBudget,
      leftTotal: totalExpense,
      rightTotal: totalIncome,
      isReady: true,
      hasFailed: false,
    }
  }
  // Only the queries behind the displayed totals count as failures, so a failed budget query does
  // not mark a group as failed.
  const queries = isGroup ? [balance] : [budget, flow]
  return {
    totalBudget: budget.data,
    leftTotal: isGroup ? balance.data?.totalDebt : flow.data?.totalExpense,
    rightTotal: isGroup ? balance.data?.totalReceivable : flow.data?.totalIncome,
    /** Whether both totals are loaded, and the exchange rates to convert them. */
    isReady: isExchangeRateReady && (isGroup ? balance : flow).data !== undefined,
    hasFailed: queries.some(({ isLoadingError }) => isLoadingError),
  }
}
