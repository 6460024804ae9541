/*
 * Checks that handing the guest over gives every guest record to an account, against a database
 * opened once for all tests. Each test writes records with the helper, calls handOverGuest and
 * compares what the collections hold afterwards. The first test works on the database as it was
 * opened, and the later ones empty it in their own write, so a new test has to do the same.
 */
import { trialUserId } from '@/core/constants/guest'
import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import { TagPrioritiesCollection } from '@/core/database/collections/TagPrioritiesCollection'
import { TransactionEditHistoryCollection } from '@/core/database/collections/TransactionEditHistoryCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { UserCollection } from '@/core/database/collections/UserCollection'
import { Database } from '@/core/database/Database'
import { realmConfig } from '@/core/database/realmConfig'
import { openStorage } from '@/core/database/storage'
import { getCurrentUserId } from '@/core/store/selectors/user'
import { persistor, store } from '@/core/store/store'
import type { AccountProfileCurrency } from '@/core/types/accountProfile'
import { findLocalProfiles } from '@/data/accountProfile/localProfiles'
import { localTransaction } from '@/test/samples'
import { handOverGuest } from './handOverGuest'

let realm: Database
beforeAll(async () => {
  realm = await Database.open(realmConfig, openStorage)
})
// Closes the database and writes out the persisted store before Jest ends the file.
afterAll(() => Promise.all([realm.close(), persistor.flush()]))

const VND: AccountProfileCurrency = { code: 'VND', type: 'DEFAULT' }

/** A profile of the user with a transaction, its history and a tag that was used. */
function record(userId: string, currencies: AccountProfileCurrency[] = [VND]) {
  // The record that create returns supplies the _id that links the transaction to its profile, and
  // the history to its transaction. The tests call this helper inside realm.write.
  const profile = realm.create(
    AccountProfilesCollection,
    AccountProfilesCollection.generate({
      profileType: 'PERSONAL',
      members: [{ userId, nickname: 'Trial User' }],
      name: 'Personal',
      currencies,
    }),
  )
  const transaction = realm.create(TransactionsCollection, localTransaction(userId, profile._id))
  realm.create(
    TransactionEditHistoryCollection,
    TransactionEditHistoryCollection.generate({
      userId,
      transactionId: transaction._id,
      type: 'new',
      editDetail: '{}',
    }),
  )
  // Both owners use the same tagId, so a row can only be told apart by its userId.
  const use = { userId, tagId: 'noodles', priorityPoint: 1, createdAt: new Date(0) }
  realm.create(TagPrioritiesCollection, TagPrioritiesCollection.generate(use))
}

/**
 * A function, so that each call reads the collections as they are at that moment.
 */
const rows = () => [
  realm.all(AccountProfilesCollection),
  realm.all(TransactionsCollection),
  realm.all(TransactionEditHistoryCollection),
  realm.all(TagPrioritiesCollection),
  realm.all(UserCollection),
]

test('the guest’s rows change their owner in one write, and nothing else changes', async () => {
  await realm.write(() => {
    record('binh')
    record(trialUserId)
    const profile = { name: 'Trial User', profile_pic: '' }
    realm.create(UserCollection, UserCollection.generate({ _id: trialUserId, profile }))
  })
  // The expected state is the present one with the guest's id replaced wherever it occurs, so a
  // changed name, amount or row of "binh" fails the test. Both sides go through JSON, which turns
  // dates into strings.
  const expected = JSON.parse(JSON.stringify(rows()).replaceAll(trialUserId, 'an'))
  const listener = jest.fn()
  // Subscribed after the setup, so that the single call counted below comes from the handover.
  realm.subscribe(listener)

  await handOverGuest(realm, 'an')
  expect(JSON.parse(JSON.stringify(rows()))).toEqual(expected)
  expect(listener).toHaveBeenCalledTimes(1)
  expect(getCurrentUserId(store.getState())).toBe('an')
})

test('a guest who left before choosing a currency has one as an account', async () => {
  await realm.write(() => {
    realm.deleteAll()
    // An empty currency list stands for a guest who has not chosen one; the default argument would
    // fill in VND.
    record(trialUserId, [])
  })
  await handOverGuest(realm, 'an')
  const [profile] = realm.all(AccountProfilesCollection)
  expect(profile?.currencies.filter(({ type }) => type === 'DEFAULT')).toHaveLength(1)
})

test('an account that keeps a ledger here already has the guest’s beside it', async () => {
  // The name repeats the id, so the record that is left at the end shows whose it was.
  const makeUser = (_id: string) => {
    const profile = { name: _id, profile_pic: '' }
    realm.create(UserCollection, UserCollection.generate({ _id, profile }))
  }
  await realm.write(() => {
    realm.deleteAll()
    for (const userId of ['an', trialUserId]) {
      record(userId)
      makeUser(userId)
    }
  })
  await handOverGuest(realm, 'an')
  const names = findLocalProfiles(realm, 'an').map(({ name }) => name)
  // Both profiles start as "Personal". The account's own keeps that name and the guest's becomes
  // "Trial User".
  expect(names).toEqual(['Personal', 'Trial User'])
  // The array must match in length too, so this also proves that the guest's user record is gone.
  expect(realm.all(UserCollection)).toMatchObject([{ _id: 'an', profile: { name: 'an' } }])
})
