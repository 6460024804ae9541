import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import type { Database, OldRecords } from '@/core/database/Database'

/** Before version 12 a transaction's tags were of another form. */
export function migrateTransactionTag(old: OldRecords, realm: Database) {
  if (old.schemaVersion >= 12) return
  for (const { _id } of realm.all(TransactionsCollection)) {
    realm.update(TransactionsCollection, _id, { tags: [] })
  }
}
