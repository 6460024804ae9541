import { castToRecord } from '@/core/server/castToRecord'
import type { FragmentOf } from '@/core/server/graphql'
import type { AccountProfile } from '@/core/types/accountProfile'
import type { ACCOUNT_PROFILE } from './documents'
import { isUserNotInProfile } from './membership'

type ServerProfile = FragmentOf<typeof ACCOUNT_PROFILE>

/** The fields of a profile that the app does not request from the server. */
type LocalField = 'createdAt' | 'modifiedAt' | 'avatarDefault' | 'isUserNotInProfile'

/** Converts a profile from the server, and determines whether the given user is still a member of it. */
export function toAccountProfile(serverProfile: ServerProfile, userId: string): AccountProfile {
  const profile = castToRecord<Omit<AccountProfile, LocalField>>(serverProfile)
  return { ...profile, isUserNotInProfile: isUserNotInProfile(profile, userId) }
}

type Answers = readonly (ServerProfile | null)[] | null

export const toAccountProfiles = (serverProfiles: Answers, userId: string) =>
  (serverProfiles ?? []).flatMap((answer) => (answer ? toAccountProfile(answer, userId) : []))
