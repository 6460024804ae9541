/*
 * Describes one server request to useDashboardQuery: which profile types it is for, under which
 * key the answer is kept, and how it is sent and unwrapped.
 */
import { client } from '@/core/server/client'
import { DashboardQueryKeys, type TimeRange } from './DashboardQueryKeys'
import { DASHBOARD_EXPENSE_REPORT } from './documents'
import { BUDGET_PROFILE_TYPES, useDashboardQuery } from './useDashboardQuery'

/** Loads each category's share of the expenses in a period. */
export const useGetDashboardExpenseReport = (timeRange: TimeRange) =>
  useDashboardQuery({
    profileTypes: BUDGET_PROFILE_TYPES,
    // The key names the period as well as the profile, so two periods don't share one answer.
    queryKey: (profileId) => DashboardQueryKeys.getDashboardExpenseReport(profileId, timeRange),
    async request(accountProfile) {
      const answer = await client.request(DASHBOARD_EXPENSE_REPORT, { accountProfile, timeRange })
      return answer.homePageAccountProfileExpenseTransactionAmountByCategoryReport
    },
  })
