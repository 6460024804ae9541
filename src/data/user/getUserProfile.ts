import type { Language } from '@/core/constants/languages'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { ServerError } from '@/core/server/ServerError'
import { toRecord } from '@/core/server/toRecord'
import { presentSession } from '@/core/store/presentSession'
import { getCurrentUserId, getUserInfo } from '@/core/store/selectors/user'
import { deleteAccountProfiles } from '@/core/store/slices/accountProfile'
import { setCurrentUserId, updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import type { AccountProfile } from '@/core/types/accountProfile'
import type { UserInfo } from '@/core/types/user'
import { LoggerService } from '@/core/utils/logger'
import { toAccountProfiles } from '@/data/accountProfile/toAccountProfile'
import { GET_FULL_USER_PROFILE, UPDATE_USER_INFO } from './documents'
import { sendUserEdits } from './editUser'

interface UserProfileOptions {
  /** Without it the record is only answered, for somebody who is not in yet. */
  storeUser?: boolean
  /**
   * The language of a guest whose records are on their way to the account: it becomes the account's
   * unless that has one, and what the device shows of the guest stays until the records have changed hands.
   */
  language?: Language | null
}

export interface UserRecord extends UserInfo {
  accountProfiles: AccountProfile[]
}

/** Loads the account that is logged in on the server connection; null when that fails. */
export async function getUserProfile({
  storeUser = true,
  language,
}: UserProfileOptions = {}): Promise<{ userProfile: UserRecord | null }> {
  try {
    const session = presentSession()
    const known = getUserInfo(store.getState())
    const userId = await meteorCore.getUser()
    if (!userId) return { userProfile: null }
    await sendUserEdits(userId).catch((error) => {
      // One that is refused is over, and keeps nobody out.
      if (!(error instanceof ServerError)) throw error
    })
    const userProfile = await requestUser(userId, language)
    // Somebody who has signed out in the meantime must not find themselves signed in again, and a guest
    // may have come whom the account is logged in beside.
    const isOver = presentSession() !== session
    if (isOver || !userProfile || userProfile._id !== (await meteorCore.getUser())) {
      return { userProfile: null }
    }
    const { accountProfiles: _, ...userInfo } = userProfile
    const { _id } = userInfo
    if (_id !== getCurrentUserId(store.getState()) && !language) {
      // The records stay on the device, where each account finds its own.
      store.dispatch(deleteAccountProfiles())
    }
    store.dispatch(setCurrentUserId(_id))
    // What the person has changed while the server was thinking is newer than its answer.
    const isNewest = getUserInfo(store.getState()) === known
    if (storeUser && isNewest) store.dispatch(updateUserInfo(userInfo))
    return { userProfile }
  } catch (error) {
    LoggerService({ funcName: 'useUserByDDP.getUserProfile', text: error })
    return { userProfile: null }
  }
}

async function requestUser(userId: string, language?: Language | null): Promise<UserRecord | null> {
  const { getFullUser } = await client.request(GET_FULL_USER_PROFILE, { userId })
  if (!getFullUser) return null

  const { accountProfiles, ...userInfo } = getFullUser
  if (language && !userInfo.language) {
    // Not an edit of the user, so it must not replace a language that was chosen on another device.
    await client.request(UPDATE_USER_INFO, { userId, language }, { editTimes: { language: 0 } })
    userInfo.language = language
  }
  return {
    ...toRecord<Omit<UserInfo, 'latestDeviceToken'>>(userInfo),
    accountProfiles: toAccountProfiles(accountProfiles, userId),
  }
}
