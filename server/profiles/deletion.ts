/*
 * Deletes the rows that belong to a profile, then the profile itself.
 */
import { run } from '../base/database.ts'
import { type Profile, profiles } from './profile.ts'

/** Deletes a profile with everything in it, for all of its members. */
export function deleteProfile(profile: Profile): void {
  const { _id } = profile
  // Must run before the transactions are deleted, because the subquery finds a profile's edits
  // only through them.
  run(
    'DELETE FROM edits WHERE transactionId IN (SELECT id FROM transactions WHERE accountProfileId = ?)',
    _id,
  )
  run('DELETE FROM transactions WHERE accountProfileId = ?', _id)
  run('DELETE FROM chat WHERE accountProfileId = ?', _id)
  run('DELETE FROM pins WHERE accountProfileId = ?', _id)
  run('DELETE FROM jar_sets WHERE id = ?', _id)
  run('DELETE FROM mail_links WHERE subjectId = ?', _id)
  profiles.remove(profile)
}
