import { client } from '@/core/server/client'
import { DashboardQueryKeys, type TimeRange } from './DashboardQueryKeys'
import { DASHBOARD_RECEIVABLE_REPORT } from './documents'
import { GROUP_PROFILE_TYPES, useDashboardQuery } from './useDashboardQuery'

/** Loads how much each member of a group owes to the user for a period. */
export const useGetDashboardReceivableReport = (timeRange: TimeRange) =>
  useDashboardQuery({
    profileTypes: GROUP_PROFILE_TYPES,
    queryKey: (profileId) => DashboardQueryKeys.getDashboardReceivableReport(profileId, timeRange),
    async request(accountProfile) {
      const answer = await client.request(DASHBOARD_RECEIVABLE_REPORT, {
        accountProfile,
        timeRange,
      })
      return answer.homePageAccountProfileMemberReceivableAmountFromOthersReport
    },
  })
