import { client } from '@/core/server/client'
import { DashboardQueryKeys } from './DashboardQueryKeys'
import { TOTAL_BUDGET_JAR_AMOUNT } from './documents'
import { useLedgerQuery, WITH_BUDGET } from './useLedgerQuery'

/** Loads the total amount in all jars. */
export const useGetTotalBudget = () =>
  useLedgerQuery({
    profileTypes: WITH_BUDGET,
    queryKey: DashboardQueryKeys.getTotalBudget,
    async request(accountProfileInput) {
      const answer = await client.request(TOTAL_BUDGET_JAR_AMOUNT, { accountProfileInput })
      return answer.totalBudgetJarAmount?.amount ?? 0
    },
  })
