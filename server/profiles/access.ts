import type { Account } from '../accounts/account.ts'
import { refuse } from '../base/refusal.ts'
import { seenBy } from './past.ts'
import { isActive, memberOf, type Profile, profiles, profilesOf } from './profile.ts'

/** Returns a profile that the account may read. Former members see it as it was when they left. */
export function readableProfile(account: Account, profileId: string | null | undefined): Profile {
  const profile = profiles.get(profileId)
  if (!profile || !memberOf(profile, account._id)) refuse('Not allowed')
  return seenBy(account._id, profile)
}

/** Returns all profiles that the account may read, oldest first. */
export const readableProfiles = (account: Account): Profile[] =>
  profilesOf(account._id).map((profile) => seenBy(account._id, profile))

/** Returns a profile that the account may change. Refuses access to users who are not active members. */
export function writableProfile(account: Account, profileId: string | null | undefined): Profile {
  const profile = readableProfile(account, profileId)
  const member = memberOf(profile, account._id)
  if (!member || !isActive(member)) refuse('Not allowed')
  return profile
}
