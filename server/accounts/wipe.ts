import { run } from '../base/database.ts'
import { sql } from '../base/sql.ts'
import { forgetPicture } from '../http/pictures.ts'
import { deleteProfile } from '../profiles/deletion.ts'
import { putMember } from '../profiles/members.ts'
import { isActive, memberOf, type Profile, profilesOf } from '../profiles/profile.ts'
import { type Account, accounts } from './account.ts'

/** Leaves a shared profile to the others; the one who has been in it longest takes it over. */
function giveUp(profile: Profile, account: Account): void {
  const own = memberOf(profile, account._id)
  if (!own) return
  const [heir] = profile.members
    .filter((member) => member !== own && member.userId && isActive(member))
    .sort((one, other) => Number(one.joinedAt) - Number(other.joinedAt))
  if (own.role === 'Owner' && !heir) {
    deleteProfile(profile)
    return
  }
  const inherited =
    own.role === 'Owner' && heir ? putMember(profile, heir, { ...heir, role: 'Owner' }) : profile
  putMember(inherited, own, { ...own, role: 'Member', state: 'AccountWiped' })
}

/**
 * Deletes an account. Its name stays, for others share records with it, and so do its login tokens:
 * a device that still uses one learns that there is nothing left to use.
 */
export function wipeAccount(account: Account): void {
  for (const profile of profilesOf(account._id)) giveUp(profile, account)
  run(sql`DELETE FROM chat WHERE userId = ${account._id}`)
  run(sql`DELETE FROM pins WHERE userId = ${account._id}`)
  run(sql`DELETE FROM memories WHERE accountId = ${account._id}`)
  run(sql`DELETE FROM device_tokens WHERE accountId = ${account._id}`)
  run(sql`DELETE FROM ratings WHERE accountId = ${account._id}`)
  run(sql`DELETE FROM notification_settings WHERE id = ${account._id}`)
  run(sql`DELETE FROM mail_links WHERE addressKey = ${account.addressKey}`)
  run(sql`DELETE FROM mails WHERE lower(doc ->> 'address') = ${account.addressKey}`)
  accounts.put({
    ...account,
    address: '',
    addressKey: '',
    isVerified: false,
    passwordHash: null,
    picture: '',
    latestActiveAccountProfileId: null,
    isWiped: true,
  })
  forgetPicture(account.picture)
}
