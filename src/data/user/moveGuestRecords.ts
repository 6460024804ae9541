import { trialUserId } from '@/core/constants/guest'
import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import { TagPrioritiesCollection } from '@/core/database/collections/TagPrioritiesCollection'
import { TransactionEditHistoryCollection } from '@/core/database/collections/TransactionEditHistoryCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { UserCollection } from '@/core/database/collections/UserCollection'
import type { Database } from '@/core/database/Database'
import { moveReminder } from '@/core/store/slices/app'
import { moveOutbox } from '@/core/store/slices/outbox'
import { setCurrentUserId } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { isTranslationOf } from '@/core/translation/isTranslationOf'
import TranslateService from '@/core/translation/TranslateService'
import { findLocalProfiles } from '@/data/accountProfile/localProfiles'
import { getNewProfileCurrencies } from '@/data/accountProfile/profileCurrencies'

export const findGuestProfile = (realm: Database) => findLocalProfiles(realm, trialUserId)[0]

/**
 * Makes an account the owner of all records that the guest has created on this device. To show the guest's profile,
 * reload the profile list afterwards.
 */
export async function moveGuestRecords(realm: Database, accountId: string) {
  await realm.write(() => changeOwner(realm, accountId))
  const change = { from: trialUserId, to: accountId }
  store.dispatch(moveOutbox(change))
  store.dispatch(moveReminder(change))
  // Set this now. Otherwise, loading the account would remove the guest's profile from the list.
  store.dispatch(setCurrentUserId(accountId))
}

/**
 * Returns a name for the guest's profile that none of the account's other local profiles has. If the user has not
 * renamed the profiles, their names are "Personal Profile", "Trial User", "Trial User 2" and so on.
 */
function chooseName(name: string, otherNames: readonly string[]): string {
  const isRenamed = !isTranslationOf('accountProfile.personalProfile', name)
  if (otherNames.length === 0 || (isRenamed && !otherNames.includes(name))) return name
  const guestName = TranslateService.translate('trialUser')
  let freeName = guestName
  for (let number = 2; otherNames.includes(freeName); number++) freeName = `${guestName} ${number}`
  return freeName
}

function changeOwner(realm: Database, accountId: string) {
  const owner = { userId: accountId }
  const belongsToGuest = ({ userId }: { userId: string }) => userId === trialUserId

  const profile = findGuestProfile(realm)
  if (profile) {
    const [guest, ...members] = profile.members
    const otherNames = findLocalProfiles(realm, accountId).map(({ name }) => name)
    realm.update(AccountProfilesCollection, profile._id, {
      members: [{ ...guest, ...owner }, ...members],
      name: chooseName(profile.name, otherNames),
      // The guest may have signed up before choosing a currency. Set the default currencies, because accounts are not
      // asked for one.
      currencies: profile.currencies.length > 0 ? undefined : getNewProfileCurrencies(),
    })
  }
  realm.updateAll(TransactionsCollection, belongsToGuest, owner)
  realm.updateAll(TransactionEditHistoryCollection, belongsToGuest, owner)
  realm.updateAll(TagPrioritiesCollection, belongsToGuest, owner)

  const user = realm.get(UserCollection, trialUserId)
  if (user) {
    realm.delete(UserCollection, trialUserId)
    if (!realm.get(UserCollection, accountId)) {
      realm.create(UserCollection, { ...user, _id: accountId })
    }
  }
}
