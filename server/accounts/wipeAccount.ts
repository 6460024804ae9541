import { executeSql } from '../base/database.ts'
import { sql } from '../base/sql.ts'
import { deletePictureIfUnused } from '../http/pictures.ts'
import { deleteProfile } from '../profiles/deleteProfile.ts'
import { replaceMember } from '../profiles/members.ts'
import {
  findMember,
  findProfilesOfAccount,
  isActiveMember,
  type Profile,
} from '../profiles/profile.ts'
import { type Account, accounts } from './account.ts'

/**
 * Removes a deleted account from a shared profile. If the account was the owner, the member who joined first
 * becomes the new owner. A profile without other members is deleted.
 */
function removeFromProfile(profile: Profile, account: Account): void {
  const own = findMember(profile, account._id)
  if (!own) return
  const [newOwner] = profile.members
    .filter((member) => member !== own && member.userId && isActiveMember(member))
    .sort((one, other) => Number(one.joinedAt) - Number(other.joinedAt))
  if (own.role === 'Owner' && !newOwner) {
    deleteProfile(profile)
    return
  }
  const updated =
    own.role === 'Owner' && newOwner
      ? replaceMember(profile, newOwner, { ...newOwner, role: 'Owner' })
      : profile
  replaceMember(updated, own, { ...own, role: 'Member', state: 'AccountWiped' })
}

/**
 * Deletes a user's data. The name stays, because other users see it in shared transactions. The login tokens
 * also stay, so that the user's other devices receive the error "Invalid user".
 */
export function wipeAccount(account: Account): void {
  for (const profile of findProfilesOfAccount(account._id)) removeFromProfile(profile, account)
  executeSql(sql`DELETE FROM chat WHERE userId = ${account._id}`)
  executeSql(sql`DELETE FROM pins WHERE userId = ${account._id}`)
  executeSql(sql`DELETE FROM memories WHERE accountId = ${account._id}`)
  executeSql(sql`DELETE FROM device_tokens WHERE accountId = ${account._id}`)
  executeSql(sql`DELETE FROM ratings WHERE accountId = ${account._id}`)
  executeSql(sql`DELETE FROM notification_settings WHERE id = ${account._id}`)
  executeSql(sql`DELETE FROM mail_links WHERE addressKey = ${account.addressKey}`)
  executeSql(sql`DELETE FROM mails WHERE lower(doc ->> 'address') = ${account.addressKey}`)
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
  deletePictureIfUnused(account.picture)
}
