/*
 * Tests how the reducers change the list of profiles, the selection and the unread counts. A table
 * runs one action per case on the same starting state and compares the fields that matter. Two
 * further tests cover what a single action cannot show: which profile is selected next, and
 * whether generated avatars stay the same when profiles are loaded again.
 */
import type { UnknownAction } from '@reduxjs/toolkit'
import type { AccountProfile, MemberState } from '@/core/types/accountProfile'
import { createSampleProfile } from '@/test/samples'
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

/**
 * The member's id matches the `userId` that `add` passes, so the result depends on `state` alone.
 */
const createJoinedProfile = (state: MemberState) =>
  createSampleProfile('c', { members: [{ userId: 'an', state }] })

const a = createSampleProfile('a', { avatarDefault })
/**
 * The fixed avatar shows that `updateAccountProfiles` takes it from the stored profile.
 */
const b = createSampleProfile('b', { avatarDefault })
const count = { _id: 'n', accountProfileId: 'a', userUnreadCount: 2 }

/**
 * The selection, lists and counts differ from the slice's initial state, so the case that removes
 * all data can show that they are reset.
 */
const initial: AccountProfileState = {
  ...slice.getInitialState(),
  accountProfiles: [a, b],
  selectedAccountProfileId: 'a',
  globalUnreadCount: 1,
  accountProfilesUnreadCount: [count],
}

const add = (added: AccountProfile) => addAccountProfile({ accountProfiles: [added], userId: 'an' })

test.each<[string, UnknownAction, Partial<AccountProfileState>]>([
  ['keeps the list when loading fails', setAccountProfiles([]), { accountProfiles: [a, b] }],
  [
    'adds a joined profile',
    add(createJoinedProfile('Accepted')),
    { accountProfiles: [a, b, createJoinedProfile('Accepted')] },
  ],
  [
    'adds a profile that the user has left',
    add(createJoinedProfile('Leaved')),
    { accountProfiles: [a, b, createJoinedProfile('Leaved')] },
  ],
  [
    'does not add a profile with a pending invitation',
    add(createJoinedProfile('Pending')),
    { accountProfiles: [a, b] },
  ],
  [
    'does not add another user’s profile',
    add(createSampleProfile('c')),
    { accountProfiles: [a, b] },
  ],
  [
    'selects the next profile when the selected one is removed',
    removeAccountProfile([a]),
    { accountProfiles: [b], selectedAccountProfileId: 'b' },
  ],
  [
    'selects nothing when the last profile is removed',
    removeAccountProfile([a, b]),
    { accountProfiles: [], selectedAccountProfileId: '' },
  ],
  [
    'keeps the other fields of a modified profile',
    modifyAccountProfile({ _id: 'b', name: 'Home' }),
    { accountProfiles: [a, { ...b, name: 'Home' }] },
  ],
  [
    'replaces all fields of a profile',
    updateAccountProfileById(createSampleProfile('b')),
    { accountProfiles: [a, createSampleProfile('b')] },
  ],
  [
    'keeps the avatar of an updated profile',
    updateAccountProfiles(createSampleProfile('b', { name: 'Home' })),
    { accountProfiles: [a, { ...b, name: 'Home' }] },
  ],
  [
    'ignores an empty list of unread counts',
    updateUnreadCountProfiles([]),
    { accountProfilesUnreadCount: [count] },
  ],
  ['removes all data of the previous account', deleteAccountProfiles(), slice.getInitialState()],
])('%s', (_, action, expected) => {
  // `toMatchObject` ignores fields that a case does not list, but arrays must have the same
  // length. Expecting `[a, b]` therefore proves that nothing was added.
  expect(slice.reducer(initial, action)).toMatchObject(expected)
})

test('selects the first remaining profile, even if a later one is on the device', () => {
  const local = createSampleProfile('local', { profileType: 'PERSONAL' })
  // Removing `a` leaves `[b, local]`, so the first entry is `b`.
  const state = { ...initial, accountProfiles: [a, b, local] }
  expect(slice.reducer(state, removeAccountProfile([a])).selectedAccountProfileId).toBe('b')
})

test('gives a profile the same avatar at each sign-in, without freezing the caller’s objects', () => {
  // `d` already has an avatar, to show that loading replaces it.
  const loaded = [createSampleProfile('c'), createSampleProfile('d', { avatarDefault })]
  // Starts from `initial` each time, so the second result cannot reuse avatars from the first.
  const signIn = () => slice.reducer(initial, setAccountProfiles(loaded)).accountProfiles
  const [first, second] = signIn()
  expect(first).toMatchObject({
    avatarDefault: { icon: expect.any(String), color: expect.any(String) },
  })
  expect(second?.avatarDefault).not.toEqual(avatarDefault)
  // The avatar is generated from the profile's id, which makes both results equal.
  expect(signIn()).toEqual([first, second])
  // Immer freezes what a reducer stores. The deep copy made in `prepare` keeps the caller's
  // objects out of the store.
  expect(Object.isFrozen(loaded[0])).toBe(false)
})
