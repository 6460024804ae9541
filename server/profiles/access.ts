import type { Account } from '../accounts/account.ts'
import { refuse } from '../base/refusal.ts'
import { seenBy } from './past.ts'
import { isActive, memberOf, type Profile, profiles, profilesOf } from './profile.ts'

/** For whoever has an entry in the profile; somebody who is out gets it as it was until then. */
export function readableProfile(account: Account, profileId: string | null | undefined): Profile {
  const profile = profiles.get(profileId)
  if (!profile || !memberOf(profile, account._id)) refuse('Not allowed')
  return seenBy(account._id, profile)
}

/** All of them, oldest first. */
export const readableProfiles = (account: Account): Profile[] =>
  profilesOf(account._id).map((profile) => seenBy(account._id, profile))

/** For those who take part in the profile now: only they change anything. */
export function writableProfile(account: Account, profileId: string | null | undefined): Profile {
  const profile = readableProfile(account, profileId)
  const member = memberOf(profile, account._id)
  if (!member || !isActive(member)) refuse('Not allowed')
  return profile
}
