import { client } from '@/core/server/client'
import { DashboardQueryKeys } from './DashboardQueryKeys'
import { TOTAL_DEBT_RECEIVABLE_AMOUNTS } from './documents'
import { GROUP_PROFILE_TYPES, useDashboardQuery } from './useDashboardQuery'

/** Loads how much the user owes to the other members of a group, and how much they owe to the user. */
export const useGetTotalDebtReceivable = () =>
  useDashboardQuery({
    profileTypes: GROUP_PROFILE_TYPES,
    queryKey: DashboardQueryKeys.getTotalDebtReceivable,
    async request(accountProfile) {
      const answer = await client.request(TOTAL_DEBT_RECEIVABLE_AMOUNTS, { accountProfile })
      return answer.accountProfileMemberTotalDebtReceivableAmounts
    },
  })
