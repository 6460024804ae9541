import type { FragmentOf } from '@/core/server/graphql'
import type { AccountProfile } from '@/core/types/accountProfile'
import type { ACCOUNT_PROFILE } from './documents'
import { isUserNotInProfile } from './membership'

/** A profile as the server answers it; it leaves none of the fields open that its schema could. */
type ServerProfile = FragmentOf<typeof ACCOUNT_PROFILE>

/** The server's profile as this user sees it. */
export function toAccountProfile(answer: ServerProfile, userId: string): AccountProfile {
  const profile = answer as AccountProfile
  return { ...profile, isUserNotInProfile: isUserNotInProfile(profile, userId) }
}

type Answers = readonly (ServerProfile | null)[] | null

export const toAccountProfiles = (answers: Answers, userId: string) =>
  (answers ?? []).flatMap((answer) => (answer ? toAccountProfile(answer, userId) : []))
