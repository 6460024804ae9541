import { DEFAULT_LANG, type Language } from '@/core/constants/languages'
import type { Database } from '@/core/database/Database'
import { navigate } from '@/core/navigation/navigationRef'
import { AUTHENTICATE_ROUTE } from '@/core/navigation/routes'
import { client } from '@/core/server/client'
import { getAccessToken } from '@/core/store/selectors/user'
import { setAccessToken, updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { getLang } from '@/core/translation/language'
import TranslateService from '@/core/translation/TranslateService'
import { showProfiles } from '@/data/accountProfile/profileList'
import { findGuestReminder, sendGuestReminder } from '@/data/notification/guestReminder'
import { getUserProfile, type UserRecord } from '@/data/user/getUserProfile'
import { handOverGuest } from '@/data/user/handOverGuest'

export const setTokenHeader = (token: string) => client.setHeader('authorization', token)

/** Requests are those of the user who is shown, after an account that could not come in. */
export const restoreTokenHeader = () => setTokenHeader(getAccessToken(store.getState()) ?? '')

/**
 * The record of the account that is logged in. The app shows nothing of it yet. A guest's language is
 * given when the guest's records are to follow.
 */
export async function loadAccount(token: string, language?: Language | null): Promise<UserRecord> {
  setTokenHeader(token)
  const { userProfile } = await getUserProfile({ storeUser: false, language })
  if (!userProfile) throw new Error('The account could not be loaded')
  return userProfile
}

/** Makes the account the signed-in user: the stack chooser shows its screens from here on. */
export function showAccount(
  realm: Database,
  token: string,
  { accountProfiles, ...userInfo }: UserRecord,
) {
  const { _id, profile } = userInfo
  showProfiles(realm, _id, accountProfiles, profile?.latestActiveAccountProfileId)
  store.dispatch(setAccessToken(token))
  store.dispatch(updateUserInfo(userInfo))
}

/**
 * Lets the account in, with everything that a guest recorded on this device, unless the guest has signed up
 * and this is an older account. One that has not verified its e-mail is led to do so, and the guest's records
 * wait: the address may be a stranger's. Answers whether the account is in.
 */
export async function enterAccount(realm: Database, token: string, account: UserRecord) {
  const [email] = account.emails ?? []
  if (!email?.verified) {
    showAccount(realm, token, account)
    navigate(AUTHENTICATE_ROUTE.EMAIL_VERIFY, { email: email?.address ?? '' })
    return false
  }
  const { guestsAccountId } = store.getState().user
  // Only a new account has no language yet. Who waits in vain for the mail makes one with a provider.
  const isNew = !account.language
  // Any other keeps the reminder that it has.
  const reminder = isNew ? findGuestReminder(realm) : undefined
  if (isNew || !guestsAccountId || guestsAccountId === account._id) {
    await handOverGuest(realm, account._id)
  }
  await TranslateService.set(account.language || (await getLang(DEFAULT_LANG)))
  showAccount(realm, token, account)
  sendGuestReminder(reminder)
  return true
}
