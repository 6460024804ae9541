import { client } from '@/core/server/client'
import { DashboardQueryKeys, type TimeRange } from './DashboardQueryKeys'
import { DASHBOARD_DEBT_REPORT } from './documents'
import { GROUP_PROFILE_TYPES, useDashboardQuery } from './useDashboardQuery'

/** Loads how much the user owes to each member of a group for a period. */
export const useGetDashboardDebtReport = (timeRange: TimeRange) =>
  useDashboardQuery({
    profileTypes: GROUP_PROFILE_TYPES,
    queryKey: (profileId) => DashboardQueryKeys.getDashboardDebtReport(profileId, timeRange),
    async request(accountProfile) {
      const answer = await client.request(DASHBOARD_DEBT_REPORT, { accountProfile, timeRange })
      return answer.homePageAccountProfileMemberDebtAmountToOthersReport
    },
  })
