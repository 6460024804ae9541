import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import type { Database, OldRecords } from '@/core/database/Database'

const startOfLocalDay = (date: Date) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate())

/** Before version 8 a transaction had a time of day, no text to search by and no deletion mark. */
export function migrateTransactionDate(old: OldRecords, realm: Database) {
  if (old.schemaVersion >= 8) return
  for (const { _id, date, description } of realm.all(TransactionsCollection)) {
    realm.update(TransactionsCollection, _id, {
      date: startOfLocalDay(date),
      descriptionNormalize: description.toLowerCase(),
      isDeleted: false,
    })
  }
}
