/*
 * Checks which group of screens `chooseStack` picks for a session. A complete account and a
 * complete guest both lead to `main`, and the other rows override fields of these two, so that the
 * difference explains the result.
 */
import { createSampleProfile } from '@/test/samples'
import { chooseStack, type SessionState } from './chooseStack'

const profile = createSampleProfile('home', { profileType: 'PERSONAL' })
/**
 * The list is empty but present. `chooseStack` returns `currency` for a guest only if the list
 * exists, and `signIn` if it is missing.
 */
const withoutCurrency = { ...profile, currencies: [] }

const completeAccount: SessionState = {
  isNeededUpdate: false,
  isMaintenance: false,
  accessToken: 'token',
  userInfo: { _id: 'anna', emails: [{ address: 'a@b.vn', verified: true }], language: 'vi' },
  accountProfiles: [profile],
  isTrial: false,
  isSynchronizationPending: false,
}
/**
 * Has no `emails`, so it counts as verified only through `isTrial`.
 */
const completeGuest: SessionState = {
  ...completeAccount,
  userInfo: { _id: 'trial-user', language: 'en' },
  isTrial: true,
}
/**
 * By its type, `userInfo` can be null, so the spread alone does not guarantee an `_id`.
 */
const unverifiedUser: SessionState['userInfo'] = {
  ...completeAccount.userInfo,
  _id: 'anna',
  emails: [{ address: 'a@b.vn', verified: false }],
}

// Guests and accounts differ when something is missing: without a profile, an account gets
// `profile` and a guest `signIn`; without a currency, a guest gets `currency` and an account
// `signIn`. The last row sets two flags, to prove that the update is checked before maintenance.
test.each<[string, SessionState, ReturnType<typeof chooseStack>]>([
  ['an account that is set up', completeAccount, 'main'],
  ['a guest who is set up', completeGuest, 'main'],
  ['a signed-out user', { ...completeAccount, accessToken: null, userInfo: null }, 'signIn'],
  [
    'an account with an unverified e-mail address',
    { ...completeAccount, userInfo: unverifiedUser },
    'signIn',
  ],
  [
    'an account without a language',
    { ...completeAccount, userInfo: { ...completeAccount.userInfo, _id: 'a', language: null } },
    'language',
  ],
  ['an account without a profile', { ...completeAccount, accountProfiles: [] }, 'profile'],
  ['a guest without a profile', { ...completeGuest, accountProfiles: [] }, 'signIn'],
  [
    'a guest whose profile has no currency',
    { ...completeGuest, accountProfiles: [withoutCurrency] },
    'currency',
  ],
  [
    'an account whose profile has no currency',
    { ...completeAccount, accountProfiles: [withoutCurrency] },
    'signIn',
  ],
  [
    'a guest whose records are being moved to an account',
    { ...completeGuest, isSynchronizationPending: true },
    'synchronization',
  ],
  ['an app under maintenance', { ...completeAccount, isMaintenance: true }, 'maintenance'],
  [
    'an outdated app under maintenance',
    { ...completeAccount, isMaintenance: true, isNeededUpdate: true },
    'forceUpdate',
  ],
])('chooses the stack for %s', (_, session, stack) => {
  expect(chooseStack(session)).toBe(stack)
})
