/*
 * Follows a local profile through its whole life: creation, a repeated creation, a change of
 * settings and deletion. The steps build on each other, because the update and the deletion act on
 * the profile that creation selected. Records of a second user are stored first and compared at
 * the end, to show that the deletion touches only one profile.
 */
import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import { PinPagesCollection } from '@/core/database/collections/PinPagesCollection'
import { TransactionEditHistoryCollection } from '@/core/database/collections/TransactionEditHistoryCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { Database } from '@/core/database/Database'
import { openStorage } from '@/core/database/openStorage'
import { realmConfig } from '@/core/database/realmConfig'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { updateUserInfo } from '@/core/store/slices/user'
import { persistor, store } from '@/core/store/store'
import { createSampleLocalTransaction, createSampleProfile } from '@/test/samples'
import {
  createAccountProfileAndDefaultPinPage,
  createAccountProfileRealm,
  removeProfileRealm,
  updateAccountProfileTrial,
} from './profileOnDevice'

// Without a device currency, the main currency comes from the language, so the 'USD' expected
// below does not depend on the machine that runs the test.
jest.mock('@/core/constants/currencies', () => ({
  ...jest.requireActual('@/core/constants/currencies'),
  LOCAL_CURRENCY_CODE: undefined,
}))

let realm: Database
beforeAll(async () => {
  realm = await Database.open(realmConfig, openStorage)
})
afterAll(() => Promise.all([realm.close(), persistor.flush()]))

const home = createSampleProfile('home', { members: [{ userId: 'an' }] })

/**
 * Stores a transaction together with an edit history entry. The entry is linked by
 * `transactionId`, which is how the deletion finds it.
 */
const record = (userId: string, accountProfileId: string) =>
  realm.write(() => {
    const transaction = realm.create(
      TransactionsCollection,
      createSampleLocalTransaction(userId, accountProfileId),
    )
    const edit = { userId, transactionId: transaction._id, type: 'new', editDetail: '{}' }
    realm.create(TransactionEditHistoryCollection, TransactionEditHistoryCollection.generate(edit))
  })

const getProfiles = () => store.getState().accountProfile.accountProfiles

test('creates, changes and deletes a local profile with its records, and keeps the records of other users', async () => {
  // This call creates no pins, unlike `createAccountProfileAndDefaultPinPage`. That is why the pin
  // collection can be expected to be empty at the end.
  const other = await createAccountProfileRealm(realm, { userId: 'binh', nickname: 'Bình' })
  await record('binh', other ?? '')
  // Read before 'an' has any records, so these lists contain only what must survive the deletion.
  const recordsOfOthers = [
    realm.all(AccountProfilesCollection),
    realm.all(TransactionsCollection),
    realm.all(TransactionEditHistoryCollection),
  ]

  store.dispatch(updateUserInfo({ _id: 'an', profile: { name: 'An' } }))
  // Replaces the list that creating the profile of 'binh' left in the store.
  store.dispatch(setAccountProfiles([home]))
  store.dispatch(setSelectedAccountProfileId('home'))
  const own = await createAccountProfileAndDefaultPinPage(realm)
  // The second call finds the existing profile by its member and returns the same id instead of
  // creating another one.
  expect(await createAccountProfileAndDefaultPinPage(realm)).toBe(own)
  expect(getProfiles()).toMatchObject([
    {
      _id: own,
      members: [{ userId: 'an', nickname: 'An' }],
      currencies: [{ code: 'USD' }, {}, {}],
    },
    { _id: 'home' },
  ])
  await record('an', own ?? '')
  // The changes carry the `_id` and `profileType` of 'home' as well. Only the name, avatar and
  // currencies are picked from them, so the local profile keeps its own id and stays 'PERSONAL'.
  await updateAccountProfileTrial(realm, { ...home, name: 'Mine' })
  expect(getProfiles()[0]).toMatchObject({ _id: own, name: 'Mine', profileType: 'PERSONAL' })

  // No id is passed, so the selected profile is deleted, which is still the local one.
  expect(await removeProfileRealm(realm)).toBe(true)
  expect(getProfiles()).toMatchObject([{ _id: 'home' }])
  expect(realm.all(PinPagesCollection)).toEqual([])
  expect([
    realm.all(AccountProfilesCollection),
    realm.all(TransactionsCollection),
    realm.all(TransactionEditHistoryCollection),
  ]).toEqual(recordsOfOthers)
})
