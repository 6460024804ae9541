import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import { PinPagesCollection } from '@/core/database/collections/PinPagesCollection'
import { TransactionEditHistoryCollection } from '@/core/database/collections/TransactionEditHistoryCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import type { Database } from '@/core/database/Database'
import type { InputOf } from '@/core/database/schema'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { getUserInfo } from '@/core/store/selectors/user'
import {
  removeAccountProfile,
  setSelectedAccountProfileId,
  updateAccountProfiles,
} from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type {
  AccountProfileCurrency,
  ProfileChanges,
  ProfileSetting,
} from '@/core/types/accountProfile'
import { create5DefaultPinPages } from '@/data/pinPage/create5DefaultPinPages'
import { reportFailure } from '@/data/shared/reportFailure'
import { convertStoredProfile, findLocalProfiles } from './localProfiles'
import { pickProfileSettings } from './pickProfileSettings'
import { getNewProfileCurrencies } from './profileCurrencies'
import { addProfileToTopOfList } from './profileList'

export interface NewLocalProfile {
  userId: string
  nickname: string
  /** A guest starts without currencies and chooses them later. */
  currencies?: AccountProfileCurrency[]
}

/** Looks for transactions of a profile whose own record was lost, and returns the id of this profile. */
const findLostProfileId = (realm: Database, userId: string) =>
  realm
    .all(TransactionsCollection)
    .find(
      (transaction) =>
        transaction.userId === userId &&
        !realm.get(AccountProfilesCollection, transaction.accountProfileId),
    )?.accountProfileId

/** Selects the user's profile on the device and returns its id. Creates the profile if it does not exist. */
export async function createAccountProfileRealm(
  realm: Database,
  { userId, nickname, currencies = [] }: NewLocalProfile,
) {
  try {
    const profile = await realm.write(() => {
      const [existing] = findLocalProfiles(realm, userId)
      if (existing) return existing
      const record = AccountProfilesCollection.generate({
        profileType: 'PERSONAL',
        members: [{ userId, nickname }],
        name: TranslateService.translate('accountProfile.personalProfile'),
        currencies,
      })
      const _id = findLostProfileId(realm, userId) ?? record._id
      return realm.create(AccountProfilesCollection, { ...record, _id })
    })
    addProfileToTopOfList(convertStoredProfile(profile), userId)
    store.dispatch(setSelectedAccountProfileId(profile._id))
    return profile._id
  } catch (error) {
    reportFailure('useAccountProfileAPI.createAccountProfileRealm', error)
  }
}

/** Creates a profile on the device, selects it, and adds the default pins (shortcuts to screens). Returns its id. */
export async function createAccountProfileAndDefaultPinPage(realm: Database) {
  const user = getUserInfo(store.getState())
  if (!user) return undefined
  const profileId = await createAccountProfileRealm(realm, {
    userId: user._id,
    nickname: user.profile?.name ?? '',
    currencies: getNewProfileCurrencies(),
  })
  if (profileId) await create5DefaultPinPages(realm, user._id)
  return profileId
}

type StoredProfile = InputOf<typeof AccountProfilesCollection.schema>

/** Derived from both types, so that the compiler reports a profile setting that the database cannot store. */
type StoredSettings = { [Setting in ProfileSetting]?: StoredProfile[Setting] }

/** Changes settings of a profile on the device. Returns whether they were saved. */
export async function updateAccountProfileTrial(
  realm: Database,
  changes: ProfileChanges,
  profileId = getSelectedProfileId(),
) {
  try {
    const settings: StoredSettings = pickProfileSettings(changes)
    const profile = await realm.write(() =>
      realm.update(AccountProfilesCollection, profileId, settings),
    )
    if (!profile) throw new Error('The profile is gone')
    store.dispatch(updateAccountProfiles(convertStoredProfile(profile)))
    return true
  } catch (error) {
    reportFailure('createAccountProfile.updateAccountProfileTrial', error)
    return false
  }
}

/** Deletes a profile from the device, with its transactions and pins. Returns whether it was deleted. */
export async function removeProfileRealm(realm: Database, profileId = getSelectedProfileId()) {
  try {
    await realm.write(() => deleteProfile(realm, profileId))
    store.dispatch(removeAccountProfile([{ _id: profileId }]))
    return true
  } catch (error) {
    reportFailure('removeProfileRealm', error)
    return false
  }
}

function deleteProfile(realm: Database, profileId: string) {
  const isOfProfile = (record: { accountProfileId: string }) =>
    record.accountProfileId === profileId
  const transactions = realm.all(TransactionsCollection).filter(isOfProfile)
  const transactionIds = new Set<string>(transactions.map(({ _id }) => _id))

  for (const { _id, transactionId } of realm.all(TransactionEditHistoryCollection)) {
    if (transactionIds.has(transactionId)) realm.delete(TransactionEditHistoryCollection, _id)
  }
  for (const { _id } of transactions) realm.delete(TransactionsCollection, _id)
  for (const { _id } of realm.all(PinPagesCollection).filter(isOfProfile)) {
    realm.delete(PinPagesCollection, _id)
  }
  realm.delete(AccountProfilesCollection, profileId)
}
