import type { Language } from '@/core/constants/languages'
import { castToRecord } from '@/core/server/castToRecord'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { ServerError } from '@/core/server/ServerError'
import { getSessionToken } from '@/core/store/getSessionToken'
import { getCurrentUserId, getUserInfo } from '@/core/store/selectors/user'
import { deleteAccountProfiles } from '@/core/store/slices/accountProfile'
import { setCurrentUserId, updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import type { AccountProfile } from '@/core/types/accountProfile'
import type { UserInfo, UserProfile } from '@/core/types/user'
import { LoggerService } from '@/core/utils/logger'
import { toAccountProfiles } from '@/data/accountProfile/toAccountProfile'
import { GET_FULL_USER_PROFILE, UPDATE_USER_INFO } from './documents'
import { sendPendingAccountEdits } from './editAccount'

interface UserProfileOptions {
  /** If `false`, the function returns the account without making it the signed-in user. */
  storeUser?: boolean
  /**
   * The guest's language, if the guest's records will be moved to the account. An account without a language gets this
   * one. The guest's profiles stay in the list until the records have been moved.
   */
  language?: Language | null
}

export interface UserRecord extends UserInfo {
  accountProfiles: AccountProfile[]
}

/** Loads the account that is logged in on the live connection. Returns null if the account cannot be loaded. */
export async function getUserProfile({
  storeUser = true,
  language,
}: UserProfileOptions = {}): Promise<{ userProfile: UserRecord | null }> {
  try {
    const session = getSessionToken()
    const previousUser = getUserInfo(store.getState())
    const userId = await meteorCore.getUser()
    if (!userId) return { userProfile: null }
    await sendPendingAccountEdits(userId).catch((error) => {
      // Continue if the server refuses a pending edit. Otherwise, the user could not sign in.
      if (!(error instanceof ServerError)) throw error
    })
    const userProfile = await requestUser(userId, language)
    // Do not show the account if the user has signed out or continued as a guest in the meantime.
    const hasSessionChanged = getSessionToken() !== session
    if (hasSessionChanged || !userProfile || userProfile._id !== (await meteorCore.getUser())) {
      return { userProfile: null }
    }
    const { accountProfiles: _, ...userInfo } = userProfile
    const { _id } = userInfo
    if (_id !== getCurrentUserId(store.getState()) && !language) {
      // This only clears the list. The records of local profiles stay on the device until their owner signs in again.
      store.dispatch(deleteAccountProfiles())
    }
    store.dispatch(setCurrentUserId(_id))
    if (storeUser) {
      const user = getUserInfo(store.getState())
      store.dispatch(updateUserInfo(keepChanges(userInfo, previousUser, user)))
    }
    return { userProfile }
  } catch (error) {
    LoggerService({ funcName: 'useUserByDDP.getUserProfile', text: error })
    return { userProfile: null }
  }
}

/** Returns the loaded user, together with the changes that were made on this device while it was loading. */
function keepChanges(loaded: UserInfo, before: UserInfo | null, now: UserInfo | null): UserInfo {
  if (now === before || now?._id !== loaded._id) return loaded
  const changes = Object.entries(now.profile ?? {}).filter(
    ([field, value]) => value !== before?.profile?.[field as keyof UserProfile],
  )
  return {
    ...loaded,
    language: now.language === before?.language ? loaded.language : now.language,
    profile: { ...loaded.profile, ...Object.fromEntries(changes) },
  }
}

async function requestUser(userId: string, language?: Language | null): Promise<UserRecord | null> {
  const { getFullUser } = await client.request(GET_FULL_USER_PROFILE, { userId })
  if (!getFullUser) return null

  const { accountProfiles, ...userInfo } = getFullUser
  if (language && !userInfo.language) {
    // Send the oldest possible edit time, so that the guest's language does not replace a language that was chosen on
    // another device.
    await client.request(UPDATE_USER_INFO, { userId, language }, { editTimes: { language: 0 } })
    userInfo.language = language
  }
  return {
    ...castToRecord<Omit<UserInfo, 'latestDeviceToken'>>(userInfo),
    accountProfiles: toAccountProfiles(accountProfiles, userId),
  }
}
