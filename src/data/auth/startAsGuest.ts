import { trialUserId } from '@/core/constants/guest'
import { UserCollection } from '@/core/database/collections/UserCollection'
import type { Database } from '@/core/database/Database'
import { isGuestDevice } from '@/core/session/isGuestDevice'
import { deleteAccountProfiles } from '@/core/store/slices/accountProfile'
import { setAccessToken, updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { createAccountProfileRealm } from '@/data/accountProfile/profileOnDevice'
import { create5DefaultPinPages } from '@/data/pinPage/create5DefaultPinPages'
import { reportFailure } from '@/data/shared/reportFailure'

/** Lets a person in without an account. Who was a guest here before finds everything as it was. */
export async function startAsGuest(realm: Database) {
  try {
    if (!hasGuest(realm)) await makeGuest(realm)
    await createAccountProfileRealm(realm, { userId: trialUserId, nickname: 'Trial User' })
    await create5DefaultPinPages(realm, trialUserId)

    const guest = realm.get(UserCollection, trialUserId)
    if (guest) store.dispatch(updateUserInfo(guest))
    store.dispatch(setAccessToken(trialUserId))
  } catch (error) {
    reportFailure('useAuthByDDP.loginWithoutAccount', error)
  }
}

const hasGuest = (realm: Database) => realm.get(UserCollection, trialUserId) !== undefined

/** The device is the guest's alone, who may be here already and only have lost this one record. */
async function makeGuest(realm: Database) {
  if (!isGuestDevice(realm)) store.dispatch(deleteAccountProfiles())
  await realm.write(() => {
    // Another tab may have been quicker.
    if (hasGuest(realm)) return
    if (!isGuestDevice(realm)) realm.deleteAll()
    const profile = { name: TranslateService.translate('trialUser'), profile_pic: '' }
    realm.create(UserCollection, UserCollection.generate({ _id: trialUserId, profile }))
  })
}
