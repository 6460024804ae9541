import type { Language } from '../../src/core/constants/languages.ts'
import { isOutOfProfile } from '../../src/core/constants/memberStates.ts'
import type { MemberState, ProfileType } from '../../src/core/types/accountProfile.ts'
import { defineCollection, toRecords } from '../base/collection.ts'
import { query } from '../base/database.ts'
import { sql } from '../base/sql.ts'
import type { Jar } from '../jars/jar.ts'

export type ServerProfileType = Exclude<ProfileType, 'PERSONAL'>

/** One person's part in a profile; an entry changes its state but is never taken out of the list. */
export interface Member {
  /** null until the invited person has joined. */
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
  /** Only in what somebody sees who is out of the profile: nothing in it is later than this. */
  past?: {
    until: number
    jars: Jar[]
    people: Record<string, { name: string; picture: string }>
  }
}

export const memberIds = (profile: Profile) =>
  profile.members.flatMap((member) => member.userId ?? [])

export const profiles = defineCollection<Profile, never>({
  name: 'profiles',
  indexes: [],
  audience: memberIds,
})

/** Every profile in which the account has an entry, whatever its state, oldest first. */
export function profilesOf(accountId: string): Profile[] {
  const isMember = sql`SELECT 1 FROM json_each(doc, '$.members') WHERE value ->> 'userId' = ${accountId}`
  return toRecords(query(sql`SELECT doc FROM profiles WHERE EXISTS (${isMember}) ORDER BY rowid`))
}

export const accountsSharingWith = (accountId: string) =>
  profilesOf(accountId).flatMap((profile) => memberIds(profile))

export const memberOf = (profile: Profile, userId: string) =>
  profile.members.find((member) => member.userId === userId)

export const isActive = (member: Member) => member.role === 'Owner' || !isOutOfProfile(member.state)

/** The people who take part in the profile now. */
export const activeMemberIds = (profile: Profile) =>
  profile.members.filter(isActive).flatMap((member) => member.userId ?? [])

export const isGroup = (profile: Profile) => profile.profileType === 'GROUP'

export const mainCurrency = (profile: Profile) =>
  profile.currencies.find((currency) => currency.type === 'DEFAULT')?.code ?? 'USD'
