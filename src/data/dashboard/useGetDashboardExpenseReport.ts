import { client } from '@/core/server/client'
import { DashboardQueryKeys, type TimeRange } from './DashboardQueryKeys'
import { DASHBOARD_EXPENSE_REPORT } from './documents'
import { useLedgerQuery, WITH_BUDGET } from './useLedgerQuery'

/** Loads the share of each category in the expenses of a period. */
export const useGetDashboardExpenseReport = (timeRange: TimeRange) =>
  useLedgerQuery({
    profileTypes: WITH_BUDGET,
    queryKey: (profileId) => DashboardQueryKeys.getDashboardExpenseReport(profileId, timeRange),
    async request(accountProfile) {
      const answer = await client.request(DASHBOARD_EXPENSE_REPORT, { accountProfile, timeRange })
      return answer.homePageAccountProfileExpenseTransactionAmountByCategoryReport
    },
  })
