/*
 * Sends the selected profile to the server through useDashboardQuery and unwraps both totals from
 * the answer.
 */
import { client } from '@/core/server/client'
import { DashboardQueryKeys } from './DashboardQueryKeys'
import { TOTAL_EXPENSE_INCOME_AMOUNTS } from './documents'
import { BUDGET_PROFILE_TYPES, useDashboardQuery } from './useDashboardQuery'

/** Loads the total expenses and incomes since the first transaction. */
export const useGetTotalExpenseIncome = () =>
  useDashboardQuery({
    profileTypes: BUDGET_PROFILE_TYPES,
    queryKey: DashboardQueryKeys.getTotalExpenseIncome,
    // The whole input is passed on as the variable of the same name. No period goes with it.
    async request(accountProfile) {
      const answer = await client.request(TOTAL_EXPENSE_INCOME_AMOUNTS, { accountProfile })
      // Passed on as it came, with no default for a missing value.
      return answer.totalExpenseIncomeAmounts
    },
  })
