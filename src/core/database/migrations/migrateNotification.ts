/*
 * Uses the old records only to decide which settings had a reminder, then writes the new time into
 * the current record with the same id.
 */
import { NotificationCollection } from '@/core/database/collections/NotificationCollection'
import type { Database, OldRecords } from '@/core/database/Database'
import type { StoredRecord } from '@/core/database/logStorage'

interface OldNotification extends StoredRecord {
  addTransactionRemind?: object | null
}

/** Resets the reminders of schema versions before 11 to the default time, 21:00. */
export function migrateNotification(oldRecords: OldRecords, realm: Database) {
  if (oldRecords.schemaVersion >= 11) return
  const oldSettings = oldRecords.getRecords<OldNotification>(NotificationCollection)
  for (const { _id, addTransactionRemind } of realm.all(NotificationCollection)) {
    // A reminder that was null, absent or in no old record stays untouched, so nobody gets one
    // they never set. The spread below keeps the other reminder fields, such as the days.
    if (!oldSettings.get(_id)?.addTransactionRemind) continue
    realm.update(NotificationCollection, _id, {
      addTransactionRemind: { ...addTransactionRemind, hour: 21, minute: 0 },
    })
  }
}
