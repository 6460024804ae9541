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

/** Signs the user in as a guest. Records that a guest has made on this device before are still there. */
export async function signInAsGuest(realm: Database) {
  try {
    removePreviousProfiles()
    await createGuest(realm)
    await createAccountProfileRealm(realm, { userId: trialUserId, nickname: 'Trial User' })
    await create5DefaultPinPages(realm, trialUserId)

    const guest = realm.get(UserCollection, trialUserId)
    if (guest) store.dispatch(updateUserInfo(guest))
    // The guest may sign up for another account than last time.
    store.dispatch(setGuestsAccountId(null))
    store.dispatch(setAccessToken(trialUserId))
  } catch (error) {
    reportFailure('useAuthByDDP.loginWithoutAccount', error)
  }
}

/**
 * Signs a guest in again if the guest left to sign up, but closed or reloaded the app before that was finished. Returns
 * whether the guest is signed in.
 */
export async function resumeGuestSession(realm: Database): Promise<boolean> {
  const { isGuestSigningUp, accessToken } = store.getState().user
  if (!isGuestSigningUp || accessToken) return false
  // The app has started in the device's language. The guest's own language applies at once, so the start goes on even
  // if it cannot be saved.
  const language = realm.get(UserCollection, trialUserId)?.language
  if (language)
    TranslateService.set(language).catch((error) =>
      LoggerService({ funcName: 'returnGuest', text: error }),
    )
  await signInAsGuest(realm)
  return true
}

/** Removes the profiles of the previous account from the list. Its records stay on the device. */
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
