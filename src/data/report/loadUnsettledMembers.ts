import { hasEverJoined, isInactiveMember } from '@/core/constants/memberStates'
import { client } from '@/core/server/client'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { getDefaultCurrency, getGroupMembers } from '@/core/store/selectors/accountProfile'
import { store } from '@/core/store/store'
import type { SharedMember } from '@/core/types/accountProfile'
import { getTimeZoneOffset } from '@/core/utils/date'
import { LoggerService } from '@/core/utils/logger'
import { GET_OPEN_BALANCES } from './documents'

/** Returns the members who have left the group. */
export const findFormerMembers = (members: readonly SharedMember[]) =>
  members.filter(({ state }) => hasEverJoined(state) && isInactiveMember(state))

/**
 * Returns the former members of the selected group to whom the user owes money, or who owe money to the user. If the
 * balances cannot be loaded, returns an empty list, so that the user can still send money to current members.
 */
export async function loadUnsettledMembers(): Promise<SharedMember[]> {
  const state = store.getState()
  const formerMembers = findFormerMembers(getGroupMembers(state))
  if (!formerMembers.length) return []
  try {
    const { transactionReport } = await client.request(GET_OPEN_BALANCES, {
      params: {
        isGroup: true,
        filter: { accountProfileId: getSelectedProfileId() },
        currency: getDefaultCurrency(state)?.code ?? '',
        utcOffset: getTimeZoneOffset(),
      },
    })
    const hasBalance = ({ userId }: SharedMember) =>
      transactionReport?.reportFilter?.some(
        (balance) => balance?._id === userId && Boolean(balance?.debt || balance?.receivable),
      )
    return formerMembers.filter(hasBalance)
  } catch (error) {
    LoggerService({ funcName: 'loadUnsettledMembers', text: error })
    return []
  }
}
