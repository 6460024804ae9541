import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import type { Database, OldRecords } from '@/core/database/Database'

/** Removes tags from schema versions before 12, because they had another format. */
export function migrateTransactionTag(oldRecords: OldRecords, realm: Database) {
  if (oldRecords.schemaVersion >= 12) return
  for (const { _id } of realm.all(TransactionsCollection)) {
    realm.update(TransactionsCollection, _id, { tags: [] })
  }
}
