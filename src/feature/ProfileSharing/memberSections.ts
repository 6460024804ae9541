import { fillsPlace } from '@/core/constants/memberStates'
import type { RelationShip, SharedMember } from '@/core/types/accountProfile'

/** Leaves out members who have left or were removed. */
export const toListed = (members: readonly SharedMember[]) =>
  members.filter(({ state }) => fillsPlace(state))

/** Returns the members who cannot be invited again. The address of a wiped account can be. */
export const toKnown = (members: readonly SharedMember[]) =>
  toListed(members).filter(({ state }) => state !== 'AccountWiped')

const SECTION_ORDER: readonly RelationShip[] = ['You', 'Owner', 'SharedByYou', 'SharedByOthers']

/** The owner has a separate section, even if it is the user. */
const getRelation = ({ role, relationShip }: SharedMember) =>
  role === 'Owner' ? 'Owner' : (relationShip ?? 'SharedByOthers')

/** Groups the listed members by their relation to the user. Empty groups are left out. */
export const toSections = (members: readonly SharedMember[]) =>
  SECTION_ORDER.map((relationShip) => ({
    relationShip,
    data: toListed(members).filter((member) => getRelation(member) === relationShip),
  })).filter(({ data }) => data.length > 0)
