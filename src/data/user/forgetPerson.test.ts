/*
 * Checks that `forgetPerson` removes what belongs to one person and nothing else. The database
 * first holds only the records of 'binh' and a currency rate, and this state is remembered. Then
 * 'an' does the same work and is forgotten, after which the database must equal the remembered
 * state, both while open and after a restart. The test runs once with `hasDamage` false and once
 * with it true.
 */
import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import { NotificationCollection } from '@/core/database/collections/NotificationCollection'
import { TransactionEditHistoryCollection } from '@/core/database/collections/TransactionEditHistoryCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { UserCollection } from '@/core/database/collections/UserCollection'
import { Database } from '@/core/database/Database'
import { realmConfig } from '@/core/database/realmConfig'
import { openStorage } from '@/core/database/storage'
import { updateUserInfo } from '@/core/store/slices/user'
import { persistor, store } from '@/core/store/store'
import { createAccountProfileRealm } from '@/data/accountProfile/profileOnDevice'
import { NOTIFICATION_SETTINGS_DEFAULT } from '@/data/notification/notificationSettings'
import { create5DefaultPinPages } from '@/data/pinPage/create5DefaultPinPages'
import { addCustomTagRealm, addOrUpdateTagPrioritiesRealm } from '@/data/tag/tagsOnDevice'
import { localTransaction } from '@/test/samples'
import { forgetPerson } from './forgetPerson'

// Returning the promise makes Jest wait until the persisted store is written.
afterAll(() => persistor.flush())

/** Leaves something in every collection that holds what people do. */
async function work(realm: Database, userId: string) {
  store.dispatch(updateUserInfo({ _id: userId }))
  const profileId = await createAccountProfileRealm(realm, { userId, nickname: userId })
  // Stops at once if no profile was created, because the transaction and the settings below need
  // its id.
  if (!profileId) throw new Error('There is no profile')
  await create5DefaultPinPages(realm, userId)
  // One word is common to both people and one is unique to each. Forgetting 'an' must keep the
  // common word for 'binh' and remove 'word of an'.
  const addedTagsByUser = ['shared word', `word of ${userId}`]
  await addCustomTagRealm(realm, { addedTagsByUser, transactionType: 'EXPENSE' })
  await addOrUpdateTagPrioritiesRealm(realm, { addedTagsByUser, userId })
  await realm.write(() => {
    const profile = { name: userId, profile_pic: '' }
    realm.create(UserCollection, UserCollection.generate({ _id: userId, profile }))
    // The id of the new transaction is needed for the edit history record that follows.
    const { _id } = realm.create(TransactionsCollection, localTransaction(userId, profileId))
    const edit = { userId, transactionId: _id, type: 'new', editDetail: '{}' }
    realm.create(TransactionEditHistoryCollection, TransactionEditHistoryCollection.generate(edit))
    const settings = { _id: profileId, ...NOTIFICATION_SETTINGS_DEFAULT }
    realm.create(NotificationCollection, NotificationCollection.generate(settings))
  })
  return profileId
}

/**
 * Returns one list of records for each configured collection, in the order of the configuration,
 * so two results can be compared directly.
 */
const everything = (realm: Database) =>
  realmConfig.collections.map((collection) => realm.all(collection))

test.each([
  ['', false],
  [', also while some cannot be read', true],
])('of two people’s records only those of one go%s', async (_, hasDamage) => {
  const realm = await Database.open(realmConfig, openStorage)
  // Only the getter's answer changes; the stored records themselves stay readable in both cases.
  jest.spyOn(realm, 'hasDamage', 'get').mockReturnValue(hasDamage)
  await realm.write(() => {
    // Both cases use the same storage, so what an earlier case left there has to go first.
    realm.deleteAll()
    realm.create(ExchangeRateCollection, ExchangeRateCollection.generate({ code: 'VND', value: 1 }))
  })
  await work(realm, 'binh')
  // Has to be read before `work` runs for 'an', because it serves as the expected result below.
  const ofBinh = everything(realm)
  // Whatever is kept one day, this test is to know whose it is.
  expect(ofBinh.filter((records) => records.length === 0)).toEqual([])

  // The id is kept so that the profile's record can be deleted on its own, while the pin pages,
  // settings and transaction of that profile remain for `forgetPerson` to find.
  const profileId = await work(realm, 'an')
  // Its own record was damaged, and the rest of the ledger is still here.
  await realm.write(() => realm.delete(AccountProfilesCollection, profileId))
  await forgetPerson(realm, 'an')
  // Fails in both directions: if something of 'an' is left, and if something of 'binh' or the
  // currency rate is lost or altered.
  expect(everything(realm)).toEqual(ofBinh)
  await realm.close()

  // A second database on the same storage shows what was really written, independent of the first
  // one's memory.
  const restarted = await Database.open(realmConfig, openStorage)
  expect(everything(restarted)).toEqual(ofBinh)
  await restarted.close()
})
