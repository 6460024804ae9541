import { sampleProfile } from '@/test/samples'
import { chooseStack, type SessionState } from './chooseStack'

const profile = sampleProfile('home', { profileType: 'PERSONAL' })
const withoutCurrency = { ...profile, currencies: [] }

const account: SessionState = {
  isNeededUpdate: false,
  isMaintenance: false,
  accessToken: 'token',
  userInfo: { _id: 'anna', emails: [{ address: 'a@b.vn', verified: true }], language: 'vi' },
  accountProfiles: [profile],
  isTrial: false,
  isSynchronizationPending: false,
}
const guest: SessionState = {
  ...account,
  userInfo: { _id: 'trial-user', language: 'en' },
  isTrial: true,
}
const unverified: SessionState['userInfo'] = {
  ...account.userInfo,
  _id: 'anna',
  emails: [{ address: 'a@b.vn', verified: false }],
}

test.each<[string, SessionState, ReturnType<typeof chooseStack>]>([
  ['an account with all it needs', account, 'main'],
  ['a guest with all it needs', guest, 'main'],
  ['nobody', { ...account, accessToken: null, userInfo: null }, 'signIn'],
  ['an account that has not verified its e-mail', { ...account, userInfo: unverified }, 'signIn'],
  [
    'an account without a language',
    { ...account, userInfo: { ...account.userInfo, _id: 'a', language: null } },
    'language',
  ],
  ['an account without a profile', { ...account, accountProfiles: [] }, 'profile'],
  ['a guest without a profile', { ...guest, accountProfiles: [] }, 'signIn'],
  [
    'a guest whose profile has no currency',
    { ...guest, accountProfiles: [withoutCurrency] },
    'currency',
  ],
  [
    'an account whose profile has no currency',
    { ...account, accountProfiles: [withoutCurrency] },
    'signIn',
  ],
  [
    'a guest on the way to an account',
    { ...guest, isSynchronizationPending: true },
    'synchronization',
  ],
  ['an app under maintenance', { ...account, isMaintenance: true }, 'maintenance'],
  [
    'an old app under maintenance',
    { ...account, isMaintenance: true, isNeededUpdate: true },
    'forceUpdate',
  ],
])('%s', (_, session, stack) => {
  expect(chooseStack(session)).toBe(stack)
})
