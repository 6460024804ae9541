/*
 * Checks `isUserNotInProfile` against a table of member entries for the user 'an', including the
 * exception for owners and the case without an entry.
 */
import type { AccountProfileMember } from '@/core/types/accountProfile'
import { isUserNotInProfile } from './membership'

test.each<[string, Partial<AccountProfileMember> | undefined, boolean]>([
  ['the owner, even after leaving', { role: 'Owner', state: 'Leaved' }, false],
  ['a member who accepted the invitation', { state: 'Accepted' }, false],
  ['a member with an empty state', { state: '' }, false],
  ['a member without a state', {}, false],
  ['a user who is not in the list', undefined, false],
  ['a member who has not answered the invitation', { role: 'Member', state: 'Pending' }, true],
  ['a removed member', { state: 'Removed' }, true],
  ['a member who was removed after joining', { state: 'RemovedFormer' }, true],
  ['a member whose account was deleted', { state: 'AccountWiped' }, true],
])('tells whether a user is out of the profile: %s', (_who, entry, isOut) => {
  const others: AccountProfileMember = { userId: 'binh', state: 'Leaved' }
  // `undefined` leaves 'an' out of the list, while `{}` lists them without a state. The other
  // member comes first, so a lookup that ignored `userId` would give the same answer in each row.
  const members = entry ? [others, { userId: 'an', ...entry }] : [others]
  expect(isUserNotInProfile({ members }, 'an')).toBe(isOut)
})
