import { personOf } from '../accounts/account.ts'
import { defineCollection } from '../base/collection.ts'
import { now } from '../base/time.ts'
import { jarsOf } from '../jars/jars.ts'
import { isActive, memberIds, memberOf, type Profile, profiles } from './profile.ts'

interface Memory {
  _id: string
  profileId: string
  accountId: string
  seen: Profile
}

/** How each person who went out of a profile saw it last, and goes on seeing it. */
const memories = defineCollection<Memory, 'profileId' | 'accountId'>({
  name: 'memories',
  indexes: [['profileId'], ['accountId']],
  audience: () => [],
})

const idOf = (profile: Profile, accountId: string) => `${profile._id} ${accountId}`

/** Called before somebody goes out of the profile. */
export function remember(profile: Profile, accountId: string): void {
  const people = memberIds(profile).map((id) => {
    const { name, picture } = personOf(id)
    return [id, { name, picture }]
  })
  const past = { until: now(), jars: jarsOf(profile), people: Object.fromEntries(people) }
  memories.put({
    _id: idOf(profile, accountId),
    profileId: profile._id,
    accountId,
    seen: { ...profile, past },
  })
}

/** The profile as the account sees it; whoever is out sees only one's own entry as it is now. */
export function seenBy(accountId: string, profile: Profile): Profile {
  const own = memberOf(profile, accountId)
  const seen = own && !isActive(own) && memories.get(idOf(profile, accountId))?.seen
  if (!seen) return profile
  const members = seen.members.map((member) => (member.userId === accountId ? own : member))
  return { ...seen, members }
}

export function findSeenBy(accountId: string, profileId: string | null): Profile | undefined {
  const profile = profiles.get(profileId)
  return profile && seenBy(accountId, profile)
}

/** Who somebody is to those who see the profile like this. */
export const personIn = (profile: Profile | undefined, userId: string | null) =>
  profile?.past?.people[userId ?? ''] ?? personOf(userId)
