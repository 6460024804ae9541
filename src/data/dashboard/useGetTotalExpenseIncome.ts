import { client } from '@/core/server/client'
import { DashboardQueryKeys } from './DashboardQueryKeys'
import { TOTAL_EXPENSE_INCOME_AMOUNTS } from './documents'
import { useLedgerQuery, WITH_BUDGET } from './useLedgerQuery'

/** Loads the total expenses and incomes since the first transaction. */
export const useGetTotalExpenseIncome = () =>
  useLedgerQuery({
    profileTypes: WITH_BUDGET,
    queryKey: DashboardQueryKeys.getTotalExpenseIncome,
    async request(accountProfile) {
      const answer = await client.request(TOTAL_EXPENSE_INCOME_AMOUNTS, { accountProfile })
      return answer.totalExpenseIncomeAmounts
    },
  })
