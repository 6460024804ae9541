import type { Account } from '../accounts/account.ts'
import { refuse } from '../base/refusal.ts'
import {
  findMember,
  findProfilesOfAccount,
  isActiveMember,
  type Profile,
  profiles,
} from './profile.ts'
import { getProfileSeenBy } from './snapshots.ts'

/**
 * Returns a profile. Refuses the request if the user was never a member.
 * Former members see the profile as it was when they left.
 */
export function requireReadableProfile(
  account: Account,
  profileId: string | null | undefined,
): Profile {
  const profile = profiles.get(profileId)
  if (!profile || !findMember(profile, account._id)) refuse('Not allowed')
  return getProfileSeenBy(account._id, profile)
}

/** Returns all profiles that the user may read, oldest first. */
export const findReadableProfiles = (account: Account): Profile[] =>
  findProfilesOfAccount(account._id).map((profile) => getProfileSeenBy(account._id, profile))

/** Returns a profile that the user wants to change. Refuses the request if the user is not an active member. */
export function requireWritableProfile(
  account: Account,
  profileId: string | null | undefined,
): Profile {
  const profile = requireReadableProfile(account, profileId)
  const member = findMember(profile, account._id)
  if (!member || !isActiveMember(member)) refuse('Not allowed')
  return profile
}
