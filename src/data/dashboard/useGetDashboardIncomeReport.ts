/*
 * Hands useDashboardQuery the profile types, the key and the request for the income report, and
 * passes on what that hook returns.
 */
import { client } from '@/core/server/client'
import { DashboardQueryKeys, type TimeRange } from './DashboardQueryKeys'
import { DASHBOARD_INCOME_REPORT } from './documents'
import { BUDGET_PROFILE_TYPES, useDashboardQuery } from './useDashboardQuery'

/** Loads each category's share of the income in a period. */
export const useGetDashboardIncomeReport = (timeRange: TimeRange) =>
  useDashboardQuery({
    profileTypes: BUDGET_PROFILE_TYPES,
    // The period is part of the key, so choosing another one asks for another report.
    queryKey: (profileId) => DashboardQueryKeys.getDashboardIncomeReport(profileId, timeRange),
    async request(accountProfile) {
      const answer = await client.request(DASHBOARD_INCOME_REPORT, { accountProfile, timeRange })
      // Unwraps the answer, so callers get the report itself.
      return answer.homePageAccountProfileIncomeTransactionAmountByCategoryReport
    },
  })
