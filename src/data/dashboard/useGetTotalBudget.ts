/*
 * Asks the server for a single amount and reduces the answer to it through useDashboardQuery.
 */
import { client } from '@/core/server/client'
import { DashboardQueryKeys } from './DashboardQueryKeys'
import { TOTAL_BUDGET_JAR_AMOUNT } from './documents'
import { BUDGET_PROFILE_TYPES, useDashboardQuery } from './useDashboardQuery'

/** Loads the total amount in all jars. */
export const useGetTotalBudget = () =>
  useDashboardQuery({
    profileTypes: BUDGET_PROFILE_TYPES,
    queryKey: DashboardQueryKeys.getTotalBudget,
    // Named like the query's variable, because the shorthand property below passes it on under
    // this name.
    async request(accountProfileInput) {
      const answer = await client.request(TOTAL_BUDGET_JAR_AMOUNT, { accountProfileInput })
      // A missing total or amount counts as 0.
      return answer.totalBudgetJarAmount?.amount ?? 0
    },
  })
