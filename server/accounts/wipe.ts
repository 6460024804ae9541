import { run } from '../base/database.ts'
import { sql } from '../base/sql.ts'
import { forgetPicture } from '../http/pictures.ts'
import { deleteProfile } from '../profiles/deletion.ts'
import { putMember } from '../profiles/members.ts'
import { isActive, memberOf, type Profile, profilesOf } from '../profiles/profile.ts'
import { type Account, accounts } from './account.ts'

/**
 * Removes a deleted account from a profile. If it was the owner, the member who joined first becomes the owner.
 * A profile without other members is deleted.
 */
function removeFromProfile(profile: Profile, account: Account): void {
  const own = memberOf(profile, account._id)
  if (!own) return
  const [newOwner] = profile.members
    .filter((member) => member !== own && member.userId && isActive(member))
    .sort((one, other) => Number(one.joinedAt) - Number(other.joinedAt))
  if (own.role === 'Owner' && !newOwner) {
    deleteProfile(profile)
    return
  }
  const updated =
    own.role === 'Owner' && newOwner
      ? putMember(profile, newOwner, { ...newOwner, role: 'Owner' })
      : profile
  putMember(updated, own, { ...own, role: 'Member', state: 'AccountWiped' })
}

/**
 * Deletes an account. Its name stays, because other users share records with it. Its login tokens stay, too, so that
 * devices that still use them receive the error "Invalid user".
 */
export function wipeAccount(account: Account): void {
  for (const profile of profilesOf(account._id)) removeFromProfile(profile, account)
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
