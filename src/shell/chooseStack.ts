import type { AccountProfile } from '@/core/types/accountProfile'
import type { UserInfo } from '@/core/types/user'

type StackName =
  | 'forceUpdate'
  | 'maintenance'
  | 'synchronization'
  | 'main'
  | 'language'
  | 'profile'
  | 'currency'
  | 'signIn'

export interface SessionState {
  isNeededUpdate: boolean
  isMaintenance: boolean
  accessToken: string | null
  userInfo: UserInfo | null
  accountProfiles: AccountProfile[]
  isTrial: boolean
  /** Whether a guest has just signed in, and the guest's records must be moved to the new account. */
  isSynchronizationPending: boolean
}

/** Decides which group of screens the user sees. The first condition that is true decides. */
export function chooseStack(session: SessionState): StackName {
  const { accessToken, userInfo, accountProfiles, isTrial } = session
  if (session.isNeededUpdate) return 'forceUpdate'
  if (session.isMaintenance) return 'maintenance'
  if (session.isSynchronizationPending) return 'synchronization'

  const isVerified = isTrial || Boolean(userInfo?.emails?.[0]?.verified)
  if (!accessToken || !userInfo || !isVerified || !Array.isArray(accountProfiles)) return 'signIn'
  if (!userInfo.language) return 'language'

  const [firstProfile] = accountProfiles
  if (!firstProfile) return isTrial ? 'signIn' : 'profile'
  if (firstProfile.currencies?.length > 0) return 'main'
  return isTrial && firstProfile.currencies ? 'currency' : 'signIn'
}
