import { trialUserId } from '@/core/constants/guest'
import type { UserState } from './slices/user'

/**
 * Repairs a session of which only one half was saved. The user and the token are separate entries, and a
 * closing page may save only one of them. A guest's token is always the same, so it can be restored. Other
 * users are signed out.
 */
export function repairSession(user: UserState): UserState {
  const { userInfo, accessToken } = user
  if (userInfo?._id === trialUserId) return { ...user, accessToken: trialUserId }
  return userInfo && accessToken ? user : { ...user, userInfo: null, accessToken: null }
}
