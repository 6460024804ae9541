import { client } from '@/core/server/client'
import { queryClient } from '@/core/server/queryClient'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import { LoggerService } from '@/core/utils/logger'
import { AccountProfileQueryKeys } from './AccountProfileQueryKeys'
import { GET_ACCOUNT_PROFILES_BY_USER_ID } from './documents'
import { reconcileProfiles } from './reconcileProfiles'
import { toAccountProfiles } from './toAccountProfile'

const presentUserId = () => getUserInfo(store.getState())?._id ?? ''

/**
 * Asks who is in the selected profile now: the live connection may be late to tell who has left. That may be
 * the user, who is then told so.
 */
export async function refreshMembers() {
  const queryKey = AccountProfileQueryKeys.getAccountProfileShared(selectedProfileId())
  queryClient.invalidateQueries({ queryKey })

  const userId = presentUserId()
  try {
    const answer = await client.request(GET_ACCOUNT_PROFILES_BY_USER_ID, { userId })
    const profiles = toAccountProfiles(answer.getAccountProfilesByUserId, userId)
    if (presentUserId() === userId) reconcileProfiles(profiles, userId)
  } catch (error) {
    LoggerService({ funcName: 'refreshMembers', text: error })
  }
}
