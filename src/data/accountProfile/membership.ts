import { isInactiveMember } from '@/core/constants/memberStates'
import type { AccountProfile } from '@/core/types/accountProfile'

type ProfileMembers = Pick<AccountProfile, 'members'>

const findMember = ({ members }: ProfileMembers, userId?: string) =>
  members.find((member) => member.userId === userId)

/** Whether a user has left a profile or has not accepted the invitation to it. Always false for the owner. */
export function isUserNotInProfile(profile: ProfileMembers, userId: string): boolean {
  const member = findMember(profile, userId)
  return member?.role !== 'Owner' && isInactiveMember(member?.state)
}

export const isOwner = (profile: AccountProfile, userId?: string): boolean =>
  profile.profileType === 'PERSONAL' || findMember(profile, userId)?.role === 'Owner'

/** Whether a profile can have several members. */
export const isSharedProfile = (profile?: AccountProfile): boolean =>
  profile?.profileType === 'FAMILY' || profile?.profileType === 'GROUP'
