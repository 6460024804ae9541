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
import type { StoredRecord } from '@/core/database/log'
import type { Collection } from '@/core/database/schema'
import { noteReminder } from '@/core/store/slices/app'
import { forgetOutbox } from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'

/** Deletes what a person has recorded and said on this device, and nothing of anybody else's. */
export async function forgetPerson(realm: Database, userId: string) {
  await realm.write(() => {
    const parts = divide(realm, userId)
    if (realm.hasDamage) {
      // What cannot be read today may be somebody else's, and back tomorrow.
      for (const { deleteOwn } of parts) deleteOwn()
    } else {
      // Only a log that begins anew leaves nothing of the deleted records on the disk.
      realm.deleteAll()
      for (const { putBackOthers } of parts) putBackOthers()
    }
  })
  store.dispatch(forgetOutbox(userId))
  store.dispatch(noteReminder({ userId }))
}

/** Tells the person's records from those of the others, in every collection. */
function divide(realm: Database, userId: string) {
  const isOthers = (record: { userId: string }) => record.userId !== userId

  const profiles = realm
    .all(AccountProfilesCollection)
    .filter(({ members }) => members.some((member) => member.userId === userId))
  const transactions = realm.all(TransactionsCollection).filter((row) => !isOthers(row))
  // The record of a profile may be damaged, and what belongs to it still there.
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

  function keep<Given, Kept extends StoredRecord & Given>(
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
    keep(UserCollection, ({ _id }) => _id !== userId),
    keep(AccountProfilesCollection, ({ _id }) => !profileIds.has(_id)),
    keep(TransactionsCollection, isOthers),
    keep(TransactionEditHistoryCollection, isOthers),
    keep(PinPagesCollection, ({ accountProfileId }) => !profileIds.has(accountProfileId)),
    keep(NotificationCollection, ({ _id }) => !profileIds.has(_id)),
    keep(TagPrioritiesCollection, isOthers),
    keep(TagCollection, ({ _id, type }) => type === 'DEFAULT' || tagsOfOthers.has(_id)),
    keep(ExchangeRateCollection, () => true),
  ]
}
