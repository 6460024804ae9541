import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import { NotificationCollection } from '@/core/database/collections/NotificationCollection'
import { PinPagesCollection } from '@/core/database/collections/PinPagesCollection'
import { TagCollection } from '@/core/database/collections/TagCollection'
import { TagPrioritiesCollection } from '@/core/database/collections/TagPrioritiesCollection'
import { TransactionEditHistoryCollection } from '@/core/database/collections/TransactionEditHistoryCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { UserCollection } from '@/core/database/collections/UserCollection'
import type { Database } from '@/core/database/Database'
import type { StoredRecord } from '@/core/database/logStorage'
import type { Collection } from '@/core/database/schema'
import { setReminder } from '@/core/store/slices/app'
import { deleteUserOutbox } from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'

/** Deletes all records of a user from this device. Keeps the records of other users. */
export async function deleteUserRecords(realm: Database, userId: string) {
  await realm.write(() => {
    const parts = separateRecords(realm, userId)
    if (realm.hasDamage) {
      // Keep damaged records. They may belong to other users, and may become readable again.
      for (const { deleteOwn } of parts) deleteOwn()
    } else {
      // Deleted records only disappear from the disk when the whole database log is written again.
      realm.deleteAll()
      for (const { putBackOthers } of parts) putBackOthers()
    }
  })
  store.dispatch(deleteUserOutbox(userId))
  store.dispatch(setReminder({ userId }))
}

/** Separates the user's records from those of other users, in every collection. */
function separateRecords(realm: Database, userId: string) {
  const isOthers = (record: { userId: string }) => record.userId !== userId

  const profiles = realm
    .all(AccountProfilesCollection)
    .filter(({ members }) => members.some((member) => member.userId === userId))
  const transactions = realm.all(TransactionsCollection).filter((row) => !isOthers(row))
  // Also use the profile ids of transactions, because the profile's own record may be damaged.
  const profileIds = new Set<string>([
    ...profiles.map(({ _id }) => _id),
    ...transactions.map(({ accountProfileId }) => accountProfileId),
  ])
  const tagsOfOthers = new Set(
    realm
      .all(TagPrioritiesCollection)
      .filter(isOthers)
      .map(({ tagId }) => tagId),
  )

  function separateCollection<Given, Kept extends StoredRecord & Given>(
    collection: Collection<Kept, Given>,
    isKept: (record: Kept) => boolean,
  ) {
    const records = realm.all(collection)
    return {
      deleteOwn() {
        for (const record of records) if (!isKept(record)) realm.delete(collection, record._id)
      },
      putBackOthers() {
        for (const record of records) if (isKept(record)) realm.create(collection, record)
      },
    }
  }

  return [
    separateCollection(UserCollection, ({ _id }) => _id !== userId),
    separateCollection(AccountProfilesCollection, ({ _id }) => !profileIds.has(_id)),
    separateCollection(TransactionsCollection, isOthers),
    separateCollection(TransactionEditHistoryCollection, isOthers),
    separateCollection(
      PinPagesCollection,
      ({ accountProfileId }) => !profileIds.has(accountProfileId),
    ),
    separateCollection(NotificationCollection, ({ _id }) => !profileIds.has(_id)),
    separateCollection(TagPrioritiesCollection, isOthers),
    separateCollection(
      TagCollection,
      ({ _id, type }) => type === 'DEFAULT' || tagsOfOthers.has(_id),
    ),
    separateCollection(ExchangeRateCollection, () => true),
  ]
}
