import { client } from '@/core/server/client'
import { queryClient } from '@/core/server/queryClient'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import { LoggerService } from '@/core/utils/logger'
import { AccountProfileQueryKeys } from './AccountProfileQueryKeys'
import { GET_ACCOUNT_PROFILES_BY_USER_ID } from './documents'
import { syncServerProfiles } from './syncServerProfiles'
import { toAccountProfiles } from './toAccountProfile'

const getCurrentUserId = () => getUserInfo(store.getState())?._id ?? ''

/**
 * Reloads the selected profile's members and the profile list. Call this when the server refuses a change, because
 * another member may have removed the user from the profile.
 */
export async function reloadMembersAndProfiles() {
  const queryKey = AccountProfileQueryKeys.getAccountProfileShared(getSelectedProfileId())
  queryClient.invalidateQueries({ queryKey })

  const userId = getCurrentUserId()
  try {
    const answer = await client.request(GET_ACCOUNT_PROFILES_BY_USER_ID, { userId })
    const profiles = toAccountProfiles(answer.getAccountProfilesByUserId, userId)
    if (getCurrentUserId() === userId) syncServerProfiles(profiles, userId)
  } catch (error) {
    LoggerService({ funcName: 'reloadMembersAndProfiles', text: error })
  }
}
