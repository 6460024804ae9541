import { DEFAULT_LANG, type Language } from '@/core/constants/languages'
import type { Database } from '@/core/database/Database'
import { navigate } from '@/core/navigation/navigationRef'
import { AUTHENTICATE_ROUTE } from '@/core/navigation/routes'
import { client } from '@/core/server/client'
import { deleteChatOnDevice } from '@/core/session/useSignOut'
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
import { findGuestProfile, moveGuestRecords } from '@/data/user/moveGuestRecords'
import { showMovedRecords } from '@/data/user/showMovedRecords'

export const setTokenHeader = (token: string) => client.setHeader('authorization', token)

/** Uses the signed-in user's token for requests again, after another account could not be loaded. */
export const restoreTokenHeader = () => setTokenHeader(getAccessToken(store.getState()) ?? '')

/**
 * Loads the account to which the token belongs, without making it the signed-in user. Pass the guest's language if the
 * guest's records will be moved to the account.
 */
export async function loadAccount(
  token: string,
  guestLanguage?: Language | null,
): Promise<UserRecord> {
  setTokenHeader(token)
  const { userProfile } = await getUserProfile({ storeUser: false, language: guestLanguage })
  if (!userProfile) throw new Error('The account could not be loaded')
  return userProfile
}

/** Starts the session of an account. */
export function startSession(token: string) {
  // Delete the guest's chat, which was kept in case the guest did not finish signing up.
  if (store.getState().user.isGuestSigningUp) deleteChatOnDevice()
  setTokenHeader(token)
  store.dispatch(setAccessToken(token))
}

/** Makes the account the signed-in user, and shows its profiles. */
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
 * Completes a sign-in, and moves the guest's records on this device to the account, unless the guest has signed up for
 * a different account. If the email address is not verified, opens the verification screen and does not move the
 * records, because the address may belong to somebody else. Returns whether the sign-in is complete.
 */
export async function signInToAccount(realm: Database, token: string, account: UserRecord) {
  const [email] = account.emails ?? []
  if (!email?.verified) {
    setSignedInAccount(realm, token, account)
    navigate(AUTHENTICATE_ROUTE.EMAIL_VERIFY, { email: email?.address ?? '' })
    return false
  }
  const { guestsAccountId } = store.getState().user
  // A new account has no language yet. A guest may sign in to such an account with a provider, although the guest has
  // signed up for a different one by email.
  const isNew = !account.language
  // An existing account keeps its own reminder.
  const reminder = isNew ? getGuestNotificationSettings(realm) : undefined
  // Set the language first, because `moveGuestRecords` uses it to name the guest's profile.
  await TranslateService.set(account.language || (await getLang(DEFAULT_LANG)))
  const guestProfile = findGuestProfile(realm)
  if (isNew || !guestsAccountId || guestsAccountId === account._id) {
    await moveGuestRecords(realm, account._id)
  }
  setSignedInAccount(realm, token, account)
  showMovedRecords(realm, guestProfile?._id)
  sendGuestNotificationSettings(reminder)
  return true
}
