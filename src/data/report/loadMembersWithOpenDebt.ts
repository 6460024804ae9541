import { hasEverJoined, isInactiveMember } from '@/core/constants/memberStates'
import { client } from '@/core/server/client'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import {
  getDefaultCurrency,
  getGroupMembers,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import { store } from '@/core/store/store'
import type { SharedMember } from '@/core/types/accountProfile'
import { getTimeZoneOffset } from '@/core/utils/date'
import { LoggerService } from '@/core/utils/logger'
import { GET_OPEN_BALANCES } from './documents'

/** Returns the members who have left the group. */
export const findFormerMembers = (members: readonly SharedMember[]) =>
  members.filter(({ state }) => hasEverJoined(state) && isInactiveMember(state))

async function loadBalances() {
  const state = store.getState()
  const { transactionReport } = await client.request(GET_OPEN_BALANCES, {
    params: {
      isGroup: true,
      filter: { accountProfileId: getSelectedProfileId() },
      currency: getDefaultCurrency(state)?.code ?? '',
      utcOffset: getTimeZoneOffset(),
    },
  })
  return transactionReport?.reportFilter ?? []
}

/**
 * Returns the members with whom the user can still settle a debt after one of them has left the group. For current
 * members, these are the former members with an open balance. For former members, they are all members to whom the user
 * owes money. If the balances cannot be loaded, returns an empty list, so that the user can still send money to current
 * members. Always includes the former member with the id `namedId`.
 */
export async function loadMembersWithOpenDebt(namedId?: string | null): Promise<SharedMember[]> {
  const state = store.getState()
  const isFormerUser = getSelectedAccountProfile(state)?.isUserNotInProfile
  const members = getGroupMembers(state)
  const candidates = isFormerUser ? members : findFormerMembers(members)
  if (!candidates.length) return []
  const balances = await loadBalances().catch((error) => {
    LoggerService({ funcName: 'loadMembersWithOpenDebt', text: error })
    return []
  })
  return candidates.filter(({ userId }) => {
    const balance = balances.find((entry) => entry?._id === userId)
    return userId === namedId || balance?.debt || (!isFormerUser && balance?.receivable)
  })
}
