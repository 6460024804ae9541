import type { SharedMember } from '@/core/types/accountProfile'
import { toKnown, toSections } from './memberSections'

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

test('the owner stands apart, and who is gone takes no place', () => {
  const sections = toSections(members).map(({ relationShip, data }) => [
    relationShip,
    ...data.map(({ userId }) => userId),
  ])
  expect(sections).toEqual([
    ['Owner', 'an'],
    ['SharedByYou', 'chi'],
    ['SharedByOthers', 'binh', 'dung'],
  ])
})

test('the address of a wiped account can be invited again', () => {
  expect(toKnown(members).map(({ userId }) => userId)).toEqual(['an', 'binh', 'chi'])
})
