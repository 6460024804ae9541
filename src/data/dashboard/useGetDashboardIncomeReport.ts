import { client } from '@/core/server/client'
import { DashboardQueryKeys, type TimeRange } from './DashboardQueryKeys'
import { DASHBOARD_INCOME_REPORT } from './documents'
import { useLedgerQuery, WITH_BUDGET } from './useLedgerQuery'

/** Loads the share of each category in the incomes of a period. */
export const useGetDashboardIncomeReport = (timeRange: TimeRange) =>
  useLedgerQuery({
    profileTypes: WITH_BUDGET,
    queryKey: (profileId) => DashboardQueryKeys.getDashboardIncomeReport(profileId, timeRange),
    async request(accountProfile) {
      const answer = await client.request(DASHBOARD_INCOME_REPORT, { accountProfile, timeRange })
      return answer.homePageAccountProfileIncomeTransactionAmountByCategoryReport
    },
  })
