import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import { UserCollection } from '@/core/database/collections/UserCollection'
import type { Database, OldRecords } from '@/core/database/Database'
import TranslateService from '@/core/translation/TranslateService'

/**
 * Translates the names of the local profiles. Schema versions before 5 did not store them in the user's
 * language.
 */
export function migrateAccountProfileName(oldRecords: OldRecords, realm: Database) {
  const [user] = realm.all(UserCollection)
  if (oldRecords.schemaVersion >= 5 || !user) return
  const name = TranslateService.translate('accountProfile.personalProfile', { lng: user.language })
  for (const { _id } of realm.all(AccountProfilesCollection)) {
    realm.update(AccountProfilesCollection, _id, { name })
  }
}
