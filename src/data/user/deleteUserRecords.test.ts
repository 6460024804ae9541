/*
 * Checks that `deleteUserRecords` removes one user's records and leaves the rest of the database
 * as it was. Each case stores records of 'binh', takes them as the expected state, adds records of
 * 'an' and deletes those again. The comparison runs on the open database and once more after
 * reopening it. The two cases cover both ways of deleting: clearing everything and putting the
 * others back, or deleting record by record.
 */
import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import { NotificationCollection } from '@/core/database/collections/NotificationCollection'
import { TransactionEditHistoryCollection } from '@/core/database/collections/TransactionEditHistoryCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { UserCollection } from '@/core/database/collections/UserCollection'
import { Database } from '@/core/database/Database'
import { openStorage } from '@/core/database/openStorage'
import { realmConfig } from '@/core/database/realmConfig'
import { updateUserInfo } from '@/core/store/slices/user'
import { persistor, store } from '@/core/store/store'
import { createAccountProfileRealm } from '@/data/accountProfile/profileOnDevice'
import { NOTIFICATION_SETTINGS_DEFAULT } from '@/data/notification/notificationSettings'
import { create5DefaultPinPages } from '@/data/pinPage/create5DefaultPinPages'
import { addCustomTagRealm, addOrUpdateTagPrioritiesRealm } from '@/data/tag/tagsOnDevice'
import { createSampleLocalTransaction } from '@/test/samples'
import { deleteUserRecords } from './deleteUserRecords'

// Jest waits for the returned promise, so the store's pending writes finish before the test ends.
afterAll(() => persistor.flush())

/** Creates a record of the user in every collection that contains personal data. */
async function createRecords(realm: Database, userId: string) {
  store.dispatch(updateUserInfo({ _id: userId }))
  const profileId = await createAccountProfileRealm(realm, { userId, nickname: userId })
  if (!profileId) throw new Error('There is no profile')
  await create5DefaultPinPages(realm, userId)
  // Both users add 'shared word', so it must survive as long as the other user has a priority for
  // it. 'word of an' has no other user and must go.
  const addedTagsByUser = ['shared word', `word of ${userId}`]
  await addCustomTagRealm(realm, { addedTagsByUser, transactionType: 'EXPENSE' })
  await addOrUpdateTagPrioritiesRealm(realm, { addedTagsByUser, userId })
  await realm.write(() => {
    const profile = { name: userId, profile_pic: '' }
    realm.create(UserCollection, UserCollection.generate({ _id: userId, profile }))
    const { _id } = realm.create(
      TransactionsCollection,
      createSampleLocalTransaction(userId, profileId),
    )
    // The edit refers to the transaction by its id, so the transaction has to be created first.
    const edit = { userId, transactionId: _id, type: 'new', editDetail: '{}' }
    realm.create(TransactionEditHistoryCollection, TransactionEditHistoryCollection.generate(edit))
    // Notification settings use the profile's id as their own, so the deletion can only find them
    // through the profile.
    const settings = { _id: profileId, ...NOTIFICATION_SETTINGS_DEFAULT }
    realm.create(NotificationCollection, NotificationCollection.generate(settings))
  })
  return profileId
}

/**
 * Reads the collections from the configuration, so a newly added one is compared without a change
 * here.
 */
const getAllRecords = (realm: Database) =>
  realmConfig.collections.map((collection) => realm.all(collection))

test.each([
  ['', false],
  [', even if some records cannot be read', true],
])('deletes only the records of the given user%s', async (_, hasDamage) => {
  const realm = await Database.open(realmConfig, openStorage)
  // Replaces the getter, so that the second case runs without really damaging the storage.
  jest.spyOn(realm, 'hasDamage', 'get').mockReturnValue(hasDamage)
  await realm.write(() => {
    realm.deleteAll()
    // An exchange rate belongs to no user and must still be there at the end.
    realm.create(ExchangeRateCollection, ExchangeRateCollection.generate({ code: 'VND', value: 1 }))
  })
  await createRecords(realm, 'binh')
  // This is read before 'an' has any records, so it is also the state expected after the deletion.
  const otherRecords = getAllRecords(realm)
  // Every collection must be part of this test, including new ones.
  expect(otherRecords.filter((records) => records.length === 0)).toEqual([])

  // Without the profile's own record, its id can only be found in the `accountProfileId` of the
  // transaction. If that lookup were missing, the pin pages and notification settings of 'an'
  // would remain.
  const profileId = await createRecords(realm, 'an')
  // The profile's own record was damaged, but its other records still exist.
  await realm.write(() => realm.delete(AccountProfilesCollection, profileId))
  await deleteUserRecords(realm, 'an')
  expect(getAllRecords(realm)).toEqual(otherRecords)
  await realm.close()

  // Reopening shows that the deletion has also reached the storage, and not just the records in
  // memory.
  const restarted = await Database.open(realmConfig, openStorage)
  expect(getAllRecords(restarted)).toEqual(otherRecords)
  await restarted.close()
})
