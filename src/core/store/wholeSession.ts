import { trialUserId } from '@/core/constants/guest'
import type { UserState } from './slices/user'

/**
 * A session lies in two entries, and a page that closes may leave one of them behind. The guest's token
 * is known; anybody else with half a session is signed out, as the sign-in screen would show them.
 */
export function wholeSession(user: UserState): UserState {
  const { userInfo, accessToken } = user
  if (userInfo?._id === trialUserId) return { ...user, accessToken: trialUserId }
  return userInfo && accessToken ? user : { ...user, userInfo: null, accessToken: null }
}
