import { trialUserId } from '@/core/constants/guest'
import type { UserState } from './slices/user'

/**
 * Repairs a session if only the user or only the access token was saved. They are separate entries, and closing the
 * page may interrupt saving. A guest's token can be restored, because it is always the same. Other users are signed
 * out.
 */
export function repairSession(user: UserState): UserState {
  const { userInfo, accessToken } = user
  if (userInfo?._id === trialUserId) return { ...user, accessToken: trialUserId }
  return userInfo && accessToken ? user : { ...user, userInfo: null, accessToken: null }
}
