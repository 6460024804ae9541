/*
 * Defines what the database contains and how older records are brought up to date. `migrate` hands
 * the same old records and the same open database to every migration. Each of them compares the
 * old schema version with its own limit and returns early if it has nothing to do, so no
 * conditions are needed here.
 */
import { AccountProfilesCollection } from './collections/AccountProfilesCollection'
import { ExchangeRateCollection } from './collections/ExchangeRateCollection'
import { NotificationCollection } from './collections/NotificationCollection'
import { PinPagesCollection } from './collections/PinPagesCollection'
import { TagCollection } from './collections/TagCollection'
import { TagPrioritiesCollection } from './collections/TagPrioritiesCollection'
import { TransactionEditHistoryCollection } from './collections/TransactionEditHistoryCollection'
import { TransactionsCollection } from './collections/TransactionsCollection'
import { UserCollection } from './collections/UserCollection'
import type { DatabaseConfig } from './Database'
import { migrateAccountProfileName } from './migrations/migrateAccountProfileName'
import { migrateNotification } from './migrations/migrateNotification'
import { migratePinPages } from './migrations/migratePinPages'
import { migrateTransactionDate } from './migrations/migrateTransactionDate'
import { migrateTransactionTag } from './migrations/migrateTransactionTag'

export const realmConfig: DatabaseConfig = {
  schemaVersion: 17,
  collections: [
    UserCollection,
    AccountProfilesCollection,
    TransactionsCollection,
    PinPagesCollection,
    TagCollection,
    TagPrioritiesCollection,
    ExchangeRateCollection,
    TransactionEditHistoryCollection,
    NotificationCollection,
  ],
  // The highest limit is 12, so records of versions 12 to 16 pass through unchanged. The steps
  // write different fields, and pins only need the id of a profile, not its translated name.
  migrate(old, realm) {
    migrateTransactionDate(old, realm)
    migrateAccountProfileName(old, realm)
    migratePinPages(old, realm)
    migrateNotification(old, realm)
    migrateTransactionTag(old, realm)
  },
}
