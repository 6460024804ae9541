import { fillsPlace } from '@/core/constants/memberStates'
import type { RelationShip, SharedMember } from '@/core/types/accountProfile'

export const toListed = (members: readonly SharedMember[]) =>
  members.filter(({ state }) => fillsPlace(state))

/** Whose address cannot be invited. That of a wiped account belongs to nobody, or to somebody new. */
export const toKnown = (members: readonly SharedMember[]) =>
  toListed(members).filter(({ state }) => state !== 'AccountWiped')

const ORDER: readonly RelationShip[] = ['You', 'Owner', 'SharedByYou', 'SharedByOthers']

/** The owner stands apart, also when it is the user. */
const relationOf = ({ role, relationShip }: SharedMember) =>
  role === 'Owner' ? 'Owner' : (relationShip ?? 'SharedByOthers')

/** The listed members by what they are to the user. */
export const toSections = (members: readonly SharedMember[]) =>
  ORDER.map((relationShip) => ({
    relationShip,
    data: toListed(members).filter((member) => relationOf(member) === relationShip),
  })).filter(({ data }) => data.length > 0)
