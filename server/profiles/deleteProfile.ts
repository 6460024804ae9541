/*
 * Erases a profile's data table by table and takes the profile itself out of its collection last.
 * The member list and the id are read up front, since every step depends on them.
 */
import { toAddressKey } from '../accounts/account.ts'
import { executeSql } from '../base/database.ts'
import { sql } from '../base/sql.ts'
import { disableInvitations } from '../chat/invitationNotices.ts'
import { type Profile, profiles } from './profile.ts'

/** Deletes a profile and all of its data for all members. Open invitations become invalid. */
export function deleteProfile(profile: Profile): void {
  const { _id, members } = profile
  // Members who left or declined stay in the list, so their addresses are covered as well.
  for (const { emailAddress } of members) disableInvitations(profile, toAddressKey(emailAddress))
  executeSql(sql`DELETE FROM edits WHERE accountProfileId = ${_id}`)
  executeSql(sql`DELETE FROM transactions WHERE accountProfileId = ${_id}`)
  executeSql(sql`DELETE FROM chat WHERE accountProfileId = ${_id}`)
  executeSql(sql`DELETE FROM pins WHERE accountProfileId = ${_id}`)
  // This table has the profile's id as its own key.
  executeSql(sql`DELETE FROM jar_sets WHERE id = ${_id}`)
  executeSql(sql`DELETE FROM kept_sums WHERE accountProfileId = ${_id}`)
  executeSql(sql`DELETE FROM memories WHERE profileId = ${_id}`)
  executeSql(sql`DELETE FROM mail_links WHERE subjectId = ${_id}`)
  profiles.remove(profile)
}
