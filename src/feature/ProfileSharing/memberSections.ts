import { isListedMember } from '@/core/constants/memberStates'
import type { RelationShip, SharedMember } from '@/core/types/accountProfile'

/** Leaves out members who have left or were removed. */
export const excludeFormerMembers = (members: readonly SharedMember[]) =>
  members.filter(({ state }) => isListedMember(state))

/** Returns the members who cannot be invited again. The address of a wiped account can be. */
export const getInvitedMembers = (members: readonly SharedMember[]) =>
  excludeFormerMembers(members).filter(({ state }) => state !== 'AccountWiped')

const SECTION_ORDER: readonly RelationShip[] = ['You', 'Owner', 'SharedByYou', 'SharedByOthers']

/** The owner has a separate section, even if it is the user. */
const getRelation = ({ role, relationShip }: SharedMember) =>
  role === 'Owner' ? 'Owner' : (relationShip ?? 'SharedByOthers')

/** Groups the listed members by their relation to the user. Empty groups are left out. */
export const groupMembersByRelation = (members: readonly SharedMember[]) =>
  SECTION_ORDER.map((relationShip) => ({
    relationShip,
    data: excludeFormerMembers(members).filter((member) => getRelation(member) === relationShip),
  })).filter(({ data }) => data.length > 0)
