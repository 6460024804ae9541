import { client } from '@/core/server/client'
import { DashboardQueryKeys, type TimeRange } from './DashboardQueryKeys'
import { DASHBOARD_RECEIVABLE_REPORT } from './documents'
import { GROUP, useLedgerQuery } from './useLedgerQuery'

/** Loads how much each member of a group owes to the user for a period. */
export const useGetDashboardReceivableReport = (timeRange: TimeRange) =>
  useLedgerQuery({
    profileTypes: GROUP,
    queryKey: (profileId) => DashboardQueryKeys.getDashboardReceivableReport(profileId, timeRange),
    async request(accountProfile) {
      const answer = await client.request(DASHBOARD_RECEIVABLE_REPORT, {
        accountProfile,
        timeRange,
      })
      return answer.homePageAccountProfileMemberReceivableAmountFromOthersReport
    },
  })
