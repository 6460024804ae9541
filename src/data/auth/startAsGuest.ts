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
import { createAccountProfileRealm } from '@/data/accountProfile/profileOnDevice'
import { create5DefaultPinPages } from '@/data/pinPage/create5DefaultPinPages'
import { reportFailure } from '@/data/shared/reportFailure'

/** Lets a person in without an account. Who was a guest here before finds everything as it was. */
export async function startAsGuest(realm: Database) {
  try {
    leaveFormerAccount()
    await makeGuest(realm)
    await createAccountProfileRealm(realm, { userId: trialUserId, nickname: 'Trial User' })
    await create5DefaultPinPages(realm, trialUserId)

    const guest = realm.get(UserCollection, trialUserId)
    if (guest) store.dispatch(updateUserInfo(guest))
    // Whoever leaves anew may do so for another account.
    store.dispatch(setGuestsAccountId(null))
    store.dispatch(setAccessToken(trialUserId))
  } catch (error) {
    reportFailure('useAuthByDDP.loginWithoutAccount', error)
  }
}

/** The app still lists the profiles of the account that was here before. Its records stay. */
function leaveFormerAccount() {
  if (!getCurrentUserId(store.getState())) return
  store.dispatch(deleteAccountProfiles())
  store.dispatch(setCurrentUserId(''))
}

const makeGuest = (realm: Database) =>
  realm.write(() => {
    if (realm.get(UserCollection, trialUserId)) return
    const profile = { name: TranslateService.translate('trialUser'), profile_pic: '' }
    realm.create(UserCollection, UserCollection.generate({ _id: trialUserId, profile }))
  })
