import { trialUserId } from '@/core/constants/guest'
import { UserCollection } from '@/core/database/collections/UserCollection'
import type { Database } from '@/core/database/Database'
import { getCurrentUserId } from '@/core/store/selectors/user'
import { deleteAccountProfiles } from '@/core/store/slices/accountProfile'
import {
  setAccessToken,
  setCurrentUserId,
  setGuestsAccountId,
  updateUserInfo,
} from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { LoggerService } from '@/core/utils/logger'
import { createAccountProfileRealm } from '@/data/accountProfile/profileOnDevice'
import { create5DefaultPinPages } from '@/data/pinPage/create5DefaultPinPages'
import { reportFailure } from '@/data/shared/reportFailure'

/** Signs the user in as a guest. The records of an earlier guest session on this device are available again. */
export async function signInAsGuest(realm: Database) {
  try {
    removePreviousProfiles()
    await createGuest(realm)
    await createAccountProfileRealm(realm, { userId: trialUserId, nickname: 'Trial User' })
    await create5DefaultPinPages(realm, trialUserId)

    const guest = realm.get(UserCollection, trialUserId)
    if (guest) store.dispatch(updateUserInfo(guest))
    // Forget the account for which an earlier guest signed up, because this guest may sign up for another one.
    store.dispatch(setGuestsAccountId(null))
    store.dispatch(setAccessToken(trialUserId))
  } catch (error) {
    reportFailure('useAuthByDDP.loginWithoutAccount', error)
  }
}

/**
 * Signs a guest in again who closed or reloaded the app while signing up for an account. Returns whether the guest is
 * signed in.
 */
export async function resumeGuestSession(realm: Database): Promise<boolean> {
  const { isGuestSigningUp, accessToken } = store.getState().user
  if (!isGuestSigningUp || accessToken) return false
  // Switch from the device's language to the guest's language. The switch is immediate. Only saving the language can
  // fail, which must not prevent the app from starting.
  const language = realm.get(UserCollection, trialUserId)?.language
  if (language)
    TranslateService.set(language).catch((error) =>
      LoggerService({ funcName: 'returnGuest', text: error }),
    )
  await signInAsGuest(realm)
  return true
}

/** Removes the previous account's profiles from the list. Their records stay on the device. */
function removePreviousProfiles() {
  if (!getCurrentUserId(store.getState())) return
  store.dispatch(deleteAccountProfiles())
  store.dispatch(setCurrentUserId(''))
}

const createGuest = (realm: Database) =>
  realm.write(() => {
    if (realm.get(UserCollection, trialUserId)) return
    const profile = { name: TranslateService.translate('trialUser'), profile_pic: '' }
    realm.create(UserCollection, UserCollection.generate({ _id: trialUserId, profile }))
  })
