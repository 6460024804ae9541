import { client } from '@/core/server/client'
import { DashboardQueryKeys, type TimeRange } from './DashboardQueryKeys'
import { DASHBOARD_DEBT_REPORT } from './documents'
import { GROUP, useLedgerQuery } from './useLedgerQuery'

/** Loads how much the user owes to each member of a group for a period. */
export const useGetDashboardDebtReport = (timeRange: TimeRange) =>
  useLedgerQuery({
    profileTypes: GROUP,
    queryKey: (profileId) => DashboardQueryKeys.getDashboardDebtReport(profileId, timeRange),
    async request(accountProfile) {
      const answer = await client.request(DASHBOARD_DEBT_REPORT, { accountProfile, timeRange })
      return answer.homePageAccountProfileMemberDebtAmountToOthersReport
    },
  })
