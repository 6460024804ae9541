import { isListedMember } from '@/core/constants/memberStates'
import type { RelationShip, SharedMember } from '@/core/types/accountProfile'

/** Leaves out members who have left or were removed. */
export const excludeFormerMembers = (members: readonly SharedMember[]) =>
  members.filter(({ state }) => isListedMember(state))

/** Returns the members who cannot be invited again. Users who deleted their account can be. */
export const getInvitedMembers = (members: readonly SharedMember[]) =>
  excludeFormerMembers(members).filter(({ state }) => state !== 'AccountWiped')

const SECTION_ORDER: readonly RelationShip[] = ['You', 'Owner', 'SharedByYou', 'SharedByOthers']

/** The owner is always in the "Owner" section, even if the owner is the current user. */
const getRelation = ({ role, relationShip }: SharedMember) =>
  role === 'Owner' ? 'Owner' : (relationShip ?? 'SharedByOthers')

/** Groups the current members by their relation to the user. Omits empty groups. */
export const groupMembersByRelation = (members: readonly SharedMember[]) =>
  SECTION_ORDER.map((relationShip) => ({
    relationShip,
    data: excludeFormerMembers(members).filter((member) => getRelation(member) === relationShip),
  })).filter(({ data }) => data.length > 0)
