/*
 * Checks `getRole` for combinations of user and profile type, including a guest in a shared
 * profile, where 'FAMILY' outranks the guest's id.
 */
import { trialUserId } from '@/core/constants/guest'
import { getRole } from './role'

test.each([
  [undefined, undefined, 'isNormal'],
  ['anna', undefined, 'isPaid'],
  ['anna', 'PERSONAL', 'isNormal'],
  ['anna', 'PERSONAL_PREMIUM', 'isPaid'],
  ['anna', 'GROUP', 'isPaid'],
  [trialUserId, undefined, 'isTrial'],
  [trialUserId, 'PERSONAL', 'isTrial'],
  [trialUserId, 'FAMILY', 'isPaid'],
] as const)('user %s in a %s profile has the role %s', (userId, profileType, flag) => {
  // Keeps only the flags that are true, so a role with two flags or none fails.
  const setFlags = Object.entries(getRole(userId, profileType)).filter(([, isSet]) => isSet)
  expect(setFlags).toEqual([[flag, true]])
})
