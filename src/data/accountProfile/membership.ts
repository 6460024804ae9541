import { isOutOfProfile } from '@/core/constants/memberStates'
import type { AccountProfile } from '@/core/types/accountProfile'

type Shared = Pick<AccountProfile, 'members'>

const entryOf = ({ members }: Shared, userId?: string) =>
  members.find((member) => member.userId === userId)

/** The owner always counts as in the profile, and so does who has no entry or no state. */
export function isUserNotInProfile(profile: Shared, userId: string): boolean {
  const entry = entryOf(profile, userId)
  return entry?.role !== 'Owner' && isOutOfProfile(entry?.state)
}

export const isOwner = (profile: AccountProfile, userId?: string): boolean =>
  profile.profileType === 'PERSONAL' || entryOf(profile, userId)?.role === 'Owner'

/** Only these two types have members beside the owner. */
export const isShared = (profile?: AccountProfile): boolean =>
  profile?.profileType === 'FAMILY' || profile?.profileType === 'GROUP'
