import { MutationObserver } from '@tanstack/react-query'
import type { Database } from '@/core/database/Database'
import { client } from '@/core/server/client'
import { queryClient } from '@/core/server/queryClient'
import { getAccountProfiles } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import { LoggerService } from '@/core/utils/logger'
import { GET_ACCOUNT_PROFILES_BY_USER_ID } from './documents'
import { setProfileList } from './profileList'
import { toAccountProfiles } from './toAccountProfile'

/** Reloads the profile list from the server. If that fails, the app keeps its current list. */
export async function getAccountProfilesByUserId(realm: Database, userId: string): Promise<void> {
  try {
    const previousProfiles = getAccountProfiles(store.getState())
    // Use a mutation instead of a query, which could return an outdated list from the cache.
    const request = new MutationObserver(queryClient, {
      mutationFn: () => client.request(GET_ACCOUNT_PROFILES_BY_USER_ID, { userId }),
      retry: 1,
      gcTime: 0,
    })
    const answer = (await request.mutate()).getAccountProfilesByUserId
    if (!answer) throw new Error('The server gave no list')
    // The user may have signed out in the meantime.
    if (getUserInfo(store.getState())?._id !== userId) return
    // The app's list changed during the request, so the answer may be outdated. Load it again.
    if (getAccountProfiles(store.getState()) !== previousProfiles) {
      return await getAccountProfilesByUserId(realm, userId)
    }
    setProfileList(realm, userId, toAccountProfiles(answer, userId))
  } catch (error) {
    LoggerService({ funcName: 'useAccountProfileAPI.getAccountProfilesByUserId', text: error })
  }
}
