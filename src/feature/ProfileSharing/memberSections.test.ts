/*
 * Runs the grouping and the invitation filter on one shared list that covers the accepted,
 * pending, wiped, left and removed states.
 */
import type { SharedMember } from '@/core/types/accountProfile'
import { getInvitedMembers, groupMembersByRelation } from './memberSections'

/**
 * The changes are spread last, so they override the defaults.
 */
const member = (userId: string, changes: Partial<SharedMember> = {}): SharedMember => ({
  userId,
  state: 'Accepted',
  relationShip: 'SharedByOthers',
  ...changes,
})

const members = [
  member('an', { role: 'Owner', relationShip: 'You' }),
  member('binh'),
  member('chi', { relationShip: 'SharedByYou', state: 'Pending' }),
  member('dung', { state: 'AccountWiped' }),
  member('gone', { state: 'Leaved' }),
  member('out', { state: 'RemovedFormer' }),
]

test('groups the members by relation, lists the owner separately and leaves out former members', () => {
  const sections = groupMembersByRelation(members).map(({ relationShip, data }) => [
    relationShip,
    ...data.map(({ userId }) => userId),
  ])
  // No 'You' section is expected: 'an' has that relation, but the owner role takes precedence and
  // leaves the group empty.
  expect(sections).toEqual([
    ['Owner', 'an'],
    ['SharedByYou', 'chi'],
    ['SharedByOthers', 'binh', 'dung'],
  ])
})

test('allows inviting the address of a wiped account again', () => {
  expect(getInvitedMembers(members).map(({ userId }) => userId)).toEqual(['an', 'binh', 'chi'])
})
