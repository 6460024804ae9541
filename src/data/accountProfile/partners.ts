import { showToast } from '@/components/ToastMessage/showToast'
import type { Database } from '@/core/database/Database'
import { client } from '@/core/server/client'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { reportFailure } from '@/data/shared/reportFailure'
import { runWithLoadingOverlay } from '@/data/shared/runWithLoadingOverlay'
import {
  ADD_ACCOUNT_PROFILE_PARTNER,
  LEAVE_ACCOUNT_PROFILE_PARTNER,
  REMOVE_ACCOUNT_PROFILE_PARTNER,
} from './documents'
import { getAccountProfilesByUserId } from './getAccountProfilesByUserId'

type ServerResult = { isSuccess: boolean | null } | null

/**
 * Sends a request that adds or removes a member, and shows the loading overlay until the server answers. Returns
 * whether the request succeeded.
 */
const changePartners = (funcName: string, request: () => Promise<ServerResult>) =>
  runWithLoadingOverlay(async () => {
    try {
      const result = await request()
      if (!result?.isSuccess) throw new Error('The server has changed nothing')
      return true
    } catch (error) {
      reportFailure(funcName, error)
      return false
    }
  })

export const addAccountProfilePartner = (
  emailAddr: string,
  accountProfileId = getSelectedProfileId(),
) =>
  changePartners('addAccountProfilePartner', async () => {
    const variables = { accountProfileId, emailAddr }
    return (await client.request(ADD_ACCOUNT_PROFILE_PARTNER, variables)).addAccountProfilePartner
  })

export interface Partner {
  email: string
  /** Missing if the invited person has no account yet. */
  memberId?: string | null
}

export const removeAccountProfilePartner = (
  { email, memberId }: Partner,
  accountProfileId = getSelectedProfileId(),
) =>
  changePartners('removeAccountProfilePartner', async () => {
    const variables = { accountProfileId, emailAddr: email, memberId }
    const answer = await client.request(REMOVE_ACCOUNT_PROFILE_PARTNER, variables)
    return answer.removeAccountProfilePartner
  })

/**
 * Removes the user from a profile. The profile stays in the list, so that the user can still see the earlier
 * transactions.
 */
export const leaveAccountProfilePartner = (
  realm: Database,
  accountProfileId = getSelectedProfileId(),
) =>
  changePartners('leaveAccountProfilePartner', async () => {
    const user = getUserInfo(store.getState())
    if (!user) return null
    const { leaveAccountProfilePartner: result } = await client.request(
      LEAVE_ACCOUNT_PROFILE_PARTNER,
      { accountProfileId, emailAddr: user.emails?.[0]?.address ?? '' },
    )
    if (result?.isSuccess) {
      showToast({
        type: 'success',
        text1: TranslateService.translate('toast.leaveProfileSuccess'),
      })
      await getAccountProfilesByUserId(realm, user._id)
    }
    return result
  })
