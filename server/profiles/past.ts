import { personOf } from '../accounts/account.ts'
import { defineCollection } from '../base/collection.ts'
import { now } from '../base/time.ts'
import { jarsOf } from '../jars/jars.ts'
import { isActive, memberIds, memberOf, type Profile, profiles } from './profile.ts'

/** A profile as a former member last saw it, and still sees it. */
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

/** Stores a profile as its member sees it now. Must be called before the member leaves. */
export function remember(profile: Profile, accountId: string): void {
  const people = memberIds(profile).map((id) => {
    const { name, picture } = personOf(id)
    return [id, { name, picture }]
  })
  const past = { until: now(), jars: jarsOf(profile), people: Object.fromEntries(people) }
  snapshots.put({
    _id: getSnapshotId(profile, accountId),
    profileId: profile._id,
    accountId,
    seen: { ...profile, past },
  })
}

/**
 * Returns a profile as the account sees it. Former members see a snapshot, in which only their own state is
 * current.
 */
export function seenBy(accountId: string, profile: Profile): Profile {
  const own = memberOf(profile, accountId)
  const seen = own && !isActive(own) && snapshots.get(getSnapshotId(profile, accountId))?.seen
  if (!seen) return profile
  const members = seen.members.map((member) => (member.userId === accountId ? own : member))
  return { ...seen, members }
}

export function findSeenBy(accountId: string, profileId: string | null): Profile | undefined {
  const profile = profiles.get(profileId)
  return profile && seenBy(accountId, profile)
}

/** Returns the name and picture of a user. In the snapshot of a former member, they are those from that time. */
export const personIn = (profile: Profile | undefined, userId: string | null) =>
  profile?.past?.people[userId ?? ''] ?? personOf(userId)
