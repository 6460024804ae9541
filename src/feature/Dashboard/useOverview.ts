/*
 * Reduces local totals and three server queries to one set of overview figures. The role selects
 * the source. With a paid role, the profile type then selects the pair: debt and receivable for a
 * group, expense and income otherwise.
 */
import { useRole } from '@/core/session/useRole'
import { useGetTotalBudget } from '@/data/dashboard/useGetTotalBudget'
import { useGetTotalDebtReceivable } from '@/data/dashboard/useGetTotalDebtReceivable'
import { useGetTotalExpenseIncome } from '@/data/dashboard/useGetTotalExpenseIncome'
import { useTotalDashboardLocal } from '@/data/dashboard/useTotalDashboardLocal'
import { useCurrency } from '@/data/exchangeRate/useCurrency'

/** What the selected profile comes to in all time. */
export function useOverview(isGroup: boolean) {
  const { isPaidRole } = useRole()
  const { isExchangeRateReady } = useCurrency()
  const onDevice = useTotalDashboardLocal()
  const budget = useGetTotalBudget()
  const flow = useGetTotalExpenseIncome()
  const balance = useGetTotalDebtReceivable()

  // Placed after the hooks, because an early return between them would change their order when the
  // role changes.
  if (!isPaidRole) {
    const { totalBudget, totalExpense, totalIncome } = onDevice
    return {
      totalBudget,
      leftTotal: totalExpense,
      rightTotal: totalIncome,
      isReady: true,
      hasFailed: false,
    }
  }
  const asked = isGroup ? [balance] : [budget, flow]
  // The budget may still be undefined when isReady is true, since readiness looks at the pair of
  // totals and the exchange rates alone.
  return {
    totalBudget: budget.data,
    leftTotal: isGroup ? balance.data?.totalDebt : flow.data?.totalExpense,
    rightTotal: isGroup ? balance.data?.totalReceivable : flow.data?.totalIncome,
    /** The two totals can be shown: on a new device they come together with the exchange rates. */
    isReady: isExchangeRateReady && (isGroup ? balance : flow).data !== undefined,
    hasFailed: asked.some(({ isLoadingError }) => isLoadingError),
  }
}
