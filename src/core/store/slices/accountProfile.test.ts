import type { UnknownAction } from '@reduxjs/toolkit'
import type { AccountProfile, MemberState } from '@/core/types/accountProfile'
import { sampleProfile } from '@/test/samples'
import slice, {
  type AccountProfileState,
  addAccountProfile,
  deleteAccountProfiles,
  modifyAccountProfile,
  removeAccountProfile,
  setAccountProfiles,
  updateAccountProfileById,
  updateAccountProfiles,
  updateUnreadCountProfiles,
} from './accountProfile'

const avatarDefault = { icon: 'owl', color: 'INFO50' } as const

const joinedAs = (state: MemberState) => sampleProfile('c', { members: [{ userId: 'an', state }] })

const a = sampleProfile('a', { avatarDefault })
const b = sampleProfile('b', { avatarDefault })
const count = { _id: 'n', accountProfileId: 'a', userUnreadCount: 2 }

const initial: AccountProfileState = {
  ...slice.getInitialState(),
  accountProfiles: [a, b],
  selectedAccountProfileId: 'a',
  globalUnreadCount: 1,
  accountProfilesUnreadCount: [count],
}

const add = (added: AccountProfile) => addAccountProfile({ accountProfiles: [added], userId: 'an' })

test.each<[string, UnknownAction, Partial<AccountProfileState>]>([
  ['a failed load keeps the list', setAccountProfiles([]), { accountProfiles: [a, b] }],
  [
    'a joined profile is added',
    add(joinedAs('Accepted')),
    { accountProfiles: [a, b, joinedAs('Accepted')] },
  ],
  [
    'a profile that was left is added',
    add(joinedAs('Leaved')),
    { accountProfiles: [a, b, joinedAs('Leaved')] },
  ],
  ['an open invitation is not', add(joinedAs('Pending')), { accountProfiles: [a, b] }],
  ['nor is somebody else’s profile', add(sampleProfile('c')), { accountProfiles: [a, b] }],
  [
    'the next profile takes over from a removed one',
    removeAccountProfile([a]),
    { accountProfiles: [b], selectedAccountProfileId: 'b' },
  ],
  [
    'nothing takes over from the last one',
    removeAccountProfile([a, b]),
    { accountProfiles: [], selectedAccountProfileId: '' },
  ],
  [
    'a modified profile keeps its other fields',
    modifyAccountProfile({ _id: 'b', name: 'Home' }),
    { accountProfiles: [a, { ...b, name: 'Home' }] },
  ],
  [
    'a replaced profile keeps none',
    updateAccountProfileById(sampleProfile('b')),
    { accountProfiles: [a, sampleProfile('b')] },
  ],
  [
    'an updated profile keeps its avatar',
    updateAccountProfiles(sampleProfile('b', { name: 'Home' })),
    { accountProfiles: [a, { ...b, name: 'Home' }] },
  ],
  [
    'no counts are not a count of none',
    updateUnreadCountProfiles([]),
    { accountProfilesUnreadCount: [count] },
  ],
  [
    'another account begins with nothing of the last',
    deleteAccountProfiles(),
    slice.getInitialState(),
  ],
])('%s', (_, action, expected) => {
  expect(slice.reducer(initial, action)).toMatchObject(expected)
})

test('the profile of the device takes over before newer ones', () => {
  const onDevice = sampleProfile('device', { profileType: 'PERSONAL' })
  const state = { ...initial, accountProfiles: [a, b, onDevice] }
  expect(slice.reducer(state, removeAccountProfile([a])).selectedAccountProfileId).toBe('device')
})

test('a loaded profile gets an avatar unless it has one, and stays the caller’s to change', () => {
  const loaded = [sampleProfile('c'), sampleProfile('d', { avatarDefault })]
  const { accountProfiles } = slice.reducer(initial, setAccountProfiles(loaded))
  expect(accountProfiles).toMatchObject([
    { avatarDefault: { icon: expect.any(String), color: expect.any(String) } },
    { avatarDefault },
  ])
  expect(Object.isFrozen(loaded[0])).toBe(false)
})
