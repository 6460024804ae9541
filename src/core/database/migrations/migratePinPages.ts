/*
 * Matches each current pin with its old record by id, parses the params found there, and writes
 * them back together with the first account profile as the owner.
 */
import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import { PinPagesCollection } from '@/core/database/collections/PinPagesCollection'
import type { Database, OldRecords } from '@/core/database/Database'
import { dictionaryField } from '@/core/database/fields'
import type { StoredRecord } from '@/core/database/logStorage'
import { parseStringToJson } from '@/core/utils/json'

interface OldPinPage extends StoredRecord {
  params?: string
  screen?: { params?: string }
}

/**
 * Converts pins from schema versions before 7. They had no profile and stored the params of their screen as
 * JSON.
 */
export function migratePinPages(oldRecords: OldRecords, realm: Database) {
  const [profile] = realm.all(AccountProfilesCollection)
  // Without a profile there is no id to assign as the owner, so the pins stay as they are.
  if (oldRecords.schemaVersion >= 7 || !profile) return
  const oldPages = oldRecords.getRecords<OldPinPage>(PinPagesCollection)
  for (const { _id, screen } of realm.all(PinPagesCollection)) {
    const oldPage = oldPages.get(_id)
    // Params inside `screen` win over those on the pin itself. The old record is needed because
    // the text is read from there, while the other screen fields come from the current one.
    const params = parseStringToJson(oldPage?.screen?.params ?? oldPage?.params ?? '')
    realm.update(PinPagesCollection, _id, {
      accountProfileId: profile._id,
      screen: { ...screen, params: dictionaryField().restore(params) },
    })
  }
}
