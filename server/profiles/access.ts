import type { Account } from '../accounts/account.ts'
import { refuse } from '../base/refusal.ts'
import { isActive, memberOf, type Profile, profiles } from './profile.ts'

/** For whoever has an entry in the profile; somebody who is out still reads its past. */
export function readableProfile(account: Account, profileId: string | null | undefined): Profile {
  const profile = profiles.get(profileId)
  if (!profile || !memberOf(profile, account._id)) refuse('Not allowed')
  return profile
}

/** For those who take part in the profile now: only they change anything. */
export function writableProfile(account: Account, profileId: string | null | undefined): Profile {
  const profile = readableProfile(account, profileId)
  const member = memberOf(profile, account._id)
  if (!member || !isActive(member)) refuse('Not allowed')
  return profile
}

/** The last moment of the profile's past that the account may see. */
export function visibleUntil(account: Account, profile: Profile): number {
  const member = memberOf(profile, account._id)
  return member && !isActive(member) ? (member.outSince ?? 0) : Number.POSITIVE_INFINITY
}
