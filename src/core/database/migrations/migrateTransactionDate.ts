import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import type { Database, OldRecords } from '@/core/database/Database'

const startOfLocalDay = (date: Date) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate())

/**
 * Converts transactions from schema versions before 8: removes the time of day from their dates, and adds the
 * search text and the deletion flag.
 */
export function migrateTransactionDate(oldRecords: OldRecords, realm: Database) {
  if (oldRecords.schemaVersion >= 8) return
  for (const { _id, date, description } of realm.all(TransactionsCollection)) {
    realm.update(TransactionsCollection, _id, {
      date: startOfLocalDay(date),
      descriptionNormalize: description.toLowerCase(),
      isDeleted: false,
    })
  }
}
