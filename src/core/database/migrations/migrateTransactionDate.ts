import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import type { Database, OldRecords } from '@/core/database/Database'

const startOfLocalDay = (date: Date) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate())

/**
 * Converts the transactions of schema versions before 8. They had a time of day, but neither a search text
 * nor a deletion flag.
 */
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
