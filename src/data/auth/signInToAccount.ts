import { DEFAULT_LANG, type Language } from '@/core/constants/languages'
import type { Database } from '@/core/database/Database'
import { navigate } from '@/core/navigation/navigationRef'
import { AUTHENTICATE_ROUTE } from '@/core/navigation/routes'
import { client } from '@/core/server/client'
import { deleteChat } from '@/core/session/useSignOut'
import { getAccessToken } from '@/core/store/selectors/user'
import { setAccessToken, updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { getLang } from '@/core/translation/language'
import TranslateService from '@/core/translation/TranslateService'
import { setProfileList } from '@/data/accountProfile/profileList'
import {
  getGuestNotificationSettings,
  sendGuestNotificationSettings,
} from '@/data/notification/guestNotificationSettings'
import { getUserProfile, type UserRecord } from '@/data/user/getUserProfile'
import { moveGuestRecords } from '@/data/user/moveGuestRecords'

export const setTokenHeader = (token: string) => client.setHeader('authorization', token)

/** Sends requests as the signed-in user again, after another account could not be loaded. */
export const restoreTokenHeader = () => setTokenHeader(getAccessToken(store.getState()) ?? '')

/**
 * Loads the account that is logged in, without showing it. Pass the guest's language if the guest's records will be
 * moved to the account.
 */
export async function loadAccount(token: string, language?: Language | null): Promise<UserRecord> {
  setTokenHeader(token)
  const { userProfile } = await getUserProfile({ storeUser: false, language })
  if (!userProfile) throw new Error('The account could not be loaded')
  return userProfile
}

/** Starts the session of an account. */
export function startSession(token: string) {
  // A guest who left to sign up has kept the chat until now. The account must not show it.
  if (store.getState().user.isGuestSigningUp) deleteChat()
  setTokenHeader(token)
  store.dispatch(setAccessToken(token))
}

/** Makes the account the signed-in user. From then on, the app shows the screens of this account. */
export function setSignedInAccount(
  realm: Database,
  token: string,
  { accountProfiles, ...userInfo }: UserRecord,
) {
  const { _id, profile } = userInfo
  setProfileList(realm, _id, accountProfiles, profile?.latestActiveAccountProfileId)
  startSession(token)
  store.dispatch(updateUserInfo(userInfo))
}

/**
 * Completes a sign-in, and moves everything that a guest has recorded on this device to the account, unless the guest
 * has signed up for another one. If the email address is not verified, it may belong to somebody else: then the
 * verification screen opens, and the records are not moved. Returns whether the sign-in is complete.
 */
export async function signInToAccount(realm: Database, token: string, account: UserRecord) {
  const [email] = account.emails ?? []
  if (!email?.verified) {
    setSignedInAccount(realm, token, account)
    navigate(AUTHENTICATE_ROUTE.EMAIL_VERIFY, { email: email?.address ?? '' })
    return false
  }
  const { guestsAccountId } = store.getState().user
  // Only new accounts have no language. A guest whose verification email never arrived may have created one with a
  // provider.
  const isNew = !account.language
  // An older account keeps its own reminder.
  const reminder = isNew ? getGuestNotificationSettings(realm) : undefined
  // This must come first, because `moveGuestRecords` may give the guest's profile a name in this language.
  await TranslateService.set(account.language || (await getLang(DEFAULT_LANG)))
  if (isNew || !guestsAccountId || guestsAccountId === account._id) {
    await moveGuestRecords(realm, account._id)
  }
  setSignedInAccount(realm, token, account)
  sendGuestNotificationSettings(reminder)
  return true
}
