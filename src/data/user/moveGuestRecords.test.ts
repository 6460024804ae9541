/*
 * Checks how moveGuestRecords changes the owner of a guest's records and which name and currencies
 * the moved profile ends up with. The tests write records straight into a shared database, move
 * them to the account "an", and read back the collections or the account's local profiles. Records
 * stay between tests unless a test empties the database first, which all but the first do.
 */
import { trialUserId } from '@/core/constants/guest'
import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import { TagPrioritiesCollection } from '@/core/database/collections/TagPrioritiesCollection'
import { TransactionEditHistoryCollection } from '@/core/database/collections/TransactionEditHistoryCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { UserCollection } from '@/core/database/collections/UserCollection'
import { Database } from '@/core/database/Database'
import { openStorage } from '@/core/database/openStorage'
import { realmConfig } from '@/core/database/realmConfig'
import { getCurrentUserId } from '@/core/store/selectors/user'
import { persistor, store } from '@/core/store/store'
import type { AccountProfileCurrency } from '@/core/types/accountProfile'
import { findLocalProfiles } from '@/data/accountProfile/localProfiles'
import { createSampleLocalTransaction } from '@/test/samples'
import { moveGuestRecords } from './moveGuestRecords'

let realm: Database
beforeAll(async () => {
  realm = await Database.open(realmConfig, openStorage)
})
afterAll(() => Promise.all([realm.close(), persistor.flush()]))

/**
 * The DEFAULT type matters as well as the code, because the currency test counts entries of that
 * type.
 */
const VND: AccountProfileCurrency = { code: 'VND', type: 'DEFAULT' }

/** Creates a profile of the user, with a transaction, its history and a used tag. */
function createRecords(
  userId: string,
  currencies: AccountProfileCurrency[] = [VND],
  name = 'Personal',
) {
  const profile = realm.create(
    AccountProfilesCollection,
    AccountProfilesCollection.generate({
      profileType: 'PERSONAL',
      members: [{ userId, nickname: 'Trial User' }],
      name,
      currencies,
    }),
  )
  const transaction = realm.create(
    TransactionsCollection,
    createSampleLocalTransaction(userId, profile._id),
  )
  realm.create(
    TransactionEditHistoryCollection,
    TransactionEditHistoryCollection.generate({
      userId,
      transactionId: transaction._id,
      type: 'new',
      editDetail: '{}',
    }),
  )
  const use = { userId, tagId: 'noodles', priorityPoint: 1, createdAt: new Date(0) }
  realm.create(TagPrioritiesCollection, TagPrioritiesCollection.generate(use))
}

const getRecords = () => [
  realm.all(AccountProfilesCollection),
  realm.all(TransactionsCollection),
  realm.all(TransactionEditHistoryCollection),
  realm.all(TagPrioritiesCollection),
  realm.all(UserCollection),
]

test('moves the guest’s records to the account in one write, and changes nothing else', async () => {
  await realm.write(() => {
    createRecords('binh')
    createRecords(trialUserId)
    const profile = { name: 'Trial User', profile_pic: '' }
    realm.create(UserCollection, UserCollection.generate({ _id: trialUserId, profile }))
  })
  // Replacing the id is the only difference expected. The account has no local profile yet, so the
  // guest's name is kept, and its currency list is not empty, so that stays as well.
  const expected = JSON.parse(JSON.stringify(getRecords()).replaceAll(trialUserId, 'an'))
  const listener = jest.fn()
  realm.subscribe(listener)

  await moveGuestRecords(realm, 'an')
  expect(JSON.parse(JSON.stringify(getRecords()))).toEqual(expected)
  // The profile, the rows and the user record change inside one realm.write, so subscribers never
  // see them half moved.
  expect(listener).toHaveBeenCalledTimes(1)
  expect(getCurrentUserId(store.getState())).toBe('an')
})

test('adds the default currencies if the guest has not chosen any', async () => {
  await realm.write(() => {
    realm.deleteAll()
    createRecords(trialUserId, [])
  })
  await moveGuestRecords(realm, 'an')
  const [profile] = realm.all(AccountProfilesCollection)
  // Exactly one default currency: none would leave the account without one, and it is not asked to
  // choose.
  expect(profile?.currencies.filter(({ type }) => type === 'DEFAULT')).toHaveLength(1)
})

test('keeps the account’s own local profile beside the guest’s', async () => {
  const createUser = (_id: string) => {
    const profile = { name: _id, profile_pic: '' }
    realm.create(UserCollection, UserCollection.generate({ _id, profile }))
  }
  await realm.write(() => {
    realm.deleteAll()
    // The account has a user record of its own here, so the guest's is deleted without being
    // copied over it.
    for (const userId of ['an', trialUserId]) {
      createRecords(userId)
      createUser(userId)
    }
  })
  await moveGuestRecords(realm, 'an')
  const names = findLocalProfiles(realm, 'an').map(({ name }) => name)
  expect(names).toEqual(['Personal', 'Trial User'])
  expect(realm.all(UserCollection)).toMatchObject([{ _id: 'an', profile: { name: 'an' } }])
})

test('gives each profile that an account takes over from guests a name of its own', async () => {
  await realm.write(() => realm.deleteAll())
  // Each guest is moved before the next is created, since a move changes only the first guest
  // profile it finds.
  for (const name of ['Personal Profile', 'Personal Profile', 'Hồ sơ cá nhân', 'Holidays']) {
    await realm.write(() => createRecords(trialUserId, [VND], name))
    await moveGuestRecords(realm, 'an')
  }
  const names = findLocalProfiles(realm, 'an').map(({ name }) => name)
  // The first name is kept because there is no other profile. The second is an unchanged default,
  // so it becomes "Trial User". The third is the default in Vietnamese and finds that name taken,
  // so the counter starts at 2. "Holidays" was chosen by the user and is free, so it stays.
  expect(names).toEqual(['Personal Profile', 'Trial User', 'Trial User 2', 'Holidays'])
})
