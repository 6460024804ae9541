import { client } from '@/core/server/client'
import { DashboardQueryKeys } from './DashboardQueryKeys'
import { TOTAL_DEBT_RECEIVABLE_AMOUNTS } from './documents'
import { GROUP, useLedgerQuery } from './useLedgerQuery'

/** What the person owes the others of a group, and they owe the person. */
export const useGetTotalDebtReceivable = () =>
  useLedgerQuery({
    profileTypes: GROUP,
    queryKey: DashboardQueryKeys.getTotalDebtReceivable,
    async request(accountProfile) {
      const answer = await client.request(TOTAL_DEBT_RECEIVABLE_AMOUNTS, { accountProfile })
      return answer.accountProfileMemberTotalDebtReceivableAmounts
    },
  })
