import { MutationObserver } from '@tanstack/react-query'
import type { Database } from '@/core/database/Database'
import { client } from '@/core/server/client'
import { queryClient } from '@/core/server/queryClient'
import { getAccountProfiles } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import { LoggerService } from '@/core/utils/logger'
import { GET_ACCOUNT_PROFILES_BY_USER_ID } from './documents'
import { showProfiles } from './profileList'
import { toAccountProfiles } from './toAccountProfile'

/** Loads the profile list anew. After a failure the app keeps the one it has. */
export async function getAccountProfilesByUserId(realm: Database, userId: string): Promise<void> {
  try {
    const known = getAccountProfiles(store.getState())
    // A mutation, because every call asks the server: a cached list may be older than the change.
    const request = new MutationObserver(queryClient, {
      mutationFn: () => client.request(GET_ACCOUNT_PROFILES_BY_USER_ID, { userId }),
      retry: 1,
      gcTime: 0,
    })
    const answer = (await request.mutate()).getAccountProfilesByUserId
    if (!answer) throw new Error('The server gave no list')
    // The user may have signed out while the server was thinking.
    if (getUserInfo(store.getState())?._id !== userId) return
    // What has changed in the list meanwhile may be newer than the answer.
    if (getAccountProfiles(store.getState()) !== known) {
      return await getAccountProfilesByUserId(realm, userId)
    }
    showProfiles(realm, userId, toAccountProfiles(answer, userId))
  } catch (error) {
    LoggerService({ funcName: 'useAccountProfileAPI.getAccountProfilesByUserId', text: error })
  }
}
