import { getNameAndPicture } from '../accounts/account.ts'
import { defineCollection } from '../base/collection.ts'
import { now } from '../base/time.ts'
import { getJars } from '../jars/jars.ts'
import { findMember, getMemberIds, isActiveMember, type Profile, profiles } from './profile.ts'

/** A copy of a profile from the time when a member left. The former member still sees this copy. */
interface Snapshot {
  _id: string
  profileId: string
  accountId: string
  seen: Profile
}

const snapshots = defineCollection<Snapshot, 'profileId' | 'accountId'>({
  name: 'memories',
  indexes: [['profileId'], ['accountId']],
  audience: () => [],
})

const getSnapshotId = (profile: Profile, accountId: string) => `${profile._id} ${accountId}`

/** Stores a copy of the profile for a member who is about to leave. */
export function storeProfileSnapshot(profile: Profile, accountId: string): void {
  const people = getMemberIds(profile).map((id) => {
    const { name, picture } = getNameAndPicture(id)
    return [id, { name, picture }]
  })
  const past = { until: now(), jars: getJars(profile), people: Object.fromEntries(people) }
  snapshots.put({
    _id: getSnapshotId(profile, accountId),
    profileId: profile._id,
    accountId,
    seen: { ...profile, past },
  })
}

/**
 * Returns the profile as the user may see it. Former members see a copy
 * from the time when they left, but with their own current state.
 */
export function getProfileSeenBy(accountId: string, profile: Profile): Profile {
  const own = findMember(profile, accountId)
  const seen = own && !isActiveMember(own) && snapshots.get(getSnapshotId(profile, accountId))?.seen
  if (!seen) return profile
  const members = seen.members.map((member) => (member.userId === accountId ? own : member))
  return { ...seen, members }
}

export function findProfileSeenBy(
  accountId: string,
  profileId: string | null,
): Profile | undefined {
  const profile = profiles.get(profileId)
  return profile && getProfileSeenBy(accountId, profile)
}

/** Returns the name and picture of a user. Former members of the profile see those from the time when they left. */
export const getVisibleNameAndPicture = (profile: Profile | undefined, userId: string | null) =>
  profile?.past?.people[userId ?? ''] ?? getNameAndPicture(userId)
