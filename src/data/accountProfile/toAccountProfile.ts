import type { FragmentOf } from '@/core/server/graphql'
import { toRecord } from '@/core/server/toRecord'
import type { AccountProfile } from '@/core/types/accountProfile'
import type { ACCOUNT_PROFILE } from './documents'
import { isUserNotInProfile } from './membership'

type ServerProfile = FragmentOf<typeof ACCOUNT_PROFILE>

/** What nobody asks the server for, and what only the device knows. */
type NotAnswered = 'createdAt' | 'modifiedAt' | 'avatarDefault' | 'isUserNotInProfile'

/** The server's profile as this user sees it. */
export function toAccountProfile(answer: ServerProfile, userId: string): AccountProfile {
  const profile = toRecord<Omit<AccountProfile, NotAnswered>>(answer)
  return { ...profile, isUserNotInProfile: isUserNotInProfile(profile, userId) }
}

type Answers = readonly (ServerProfile | null)[] | null

export const toAccountProfiles = (answers: Answers, userId: string) =>
  (answers ?? []).flatMap((answer) => (answer ? toAccountProfile(answer, userId) : []))
