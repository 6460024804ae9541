import type { AccountProfileMember } from '@/core/types/accountProfile'
import { isUserNotInProfile } from './membership'

test.each<[string, Partial<AccountProfileMember> | undefined, boolean]>([
  ['the owner, even after leaving', { role: 'Owner', state: 'Leaved' }, false],
  ['who accepted', { state: 'Accepted' }, false],
  ['who has an empty state', { state: '' }, false],
  ['who has no state', {}, false],
  ['who has no entry', undefined, false],
  ['who has not answered yet', { role: 'Member', state: 'Pending' }, true],
  ['who was removed', { state: 'Removed' }, true],
  ['who was removed after having been in', { state: 'RemovedFormer' }, true],
  ['whose account is gone', { state: 'AccountWiped' }, true],
])('%s', (_who, entry, isOut) => {
  const others: AccountProfileMember = { userId: 'binh', state: 'Leaved' }
  const members = entry ? [others, { userId: 'an', ...entry }] : [others]
  expect(isUserNotInProfile({ members }, 'an')).toBe(isOut)
})
