import type { Language } from '../../src/core/constants/languages.ts'
import { isInactiveMember } from '../../src/core/constants/memberStates.ts'
import type { MemberState, ProfileType } from '../../src/core/types/accountProfile.ts'
import { defineCollection, parseRecords } from '../base/collection.ts'
import { queryRows } from '../base/database.ts'
import { sql } from '../base/sql.ts'
import type { Jar } from '../jars/jar.ts'

export type ServerProfileType = Exclude<ProfileType, 'PERSONAL'>

/**
 * A member of a profile, or a user who was invited to it. Members who
 * leave stay in the list, but their `state` changes.
 */
export interface Member {
  /** Null until the invited user joins. */
  userId: string | null
  emailAddress: string
  role: 'Owner' | 'Member'
  state: MemberState
  inviterId: string | null
  joinedAt: number | null
}

export interface ProfileCurrency {
  code: string
  type: 'DEFAULT' | 'SUB'
}

export interface Profile {
  _id: string
  name: string
  profileType: ServerProfileType
  language: Language
  avatar: string
  currencies: ProfileCurrency[]
  members: Member[]
  createdAt: number
  modifiedAt: number
  /**
   * Only set for former members, who see the profile as it was when they left. Contains other data from that time.
   */
  past?: {
    until: number
    jars: Jar[]
    people: Record<string, { name: string; picture: string }>
  }
}

export const getMemberIds = (profile: Profile) =>
  profile.members.flatMap((member) => member.userId ?? [])

export const profiles = defineCollection<Profile, never>({
  name: 'profiles',
  indexes: [],
  audience: getMemberIds,
})

/** Returns all profiles that the user has ever joined, including those that the user has left. */
export function findProfilesOfAccount(accountId: string): Profile[] {
  const isMember = sql`SELECT 1 FROM json_each(doc, '$.members') WHERE value ->> 'userId' = ${accountId}`
  return parseRecords(
    queryRows(sql`SELECT doc FROM profiles WHERE EXISTS (${isMember}) ORDER BY rowid`),
  )
}

export const findCoMemberIds = (accountId: string) =>
  findProfilesOfAccount(accountId).flatMap((profile) => getMemberIds(profile))

export const findMember = (profile: Profile, userId: string) =>
  profile.members.find((member) => member.userId === userId)

export const isActiveMember = (member: Member) =>
  member.role === 'Owner' || !isInactiveMember(member.state)

export const getActiveMemberIds = (profile: Profile) =>
  profile.members.filter(isActiveMember).flatMap((member) => member.userId ?? [])

export const isGroupProfile = (profile: Profile) => profile.profileType === 'GROUP'

export const getMainCurrency = (profile: Profile) =>
  profile.currencies.find((currency) => currency.type === 'DEFAULT')?.code ?? 'USD'
