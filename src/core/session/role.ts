import { trialUserId } from '@/core/constants/guest'
import type { ProfileType } from '@/core/types/accountProfile'

/** Exactly one flag is true. The profile's records are on the server only if `isPaid` is. */
export interface Role {
  isTrial: boolean
  isNormal: boolean
  isPaid: boolean
}

const TRIAL: Role = { isTrial: true, isNormal: false, isPaid: false }
const NORMAL: Role = { isTrial: false, isNormal: true, isPaid: false }
const PAID: Role = { isTrial: false, isNormal: false, isPaid: true }

/** Returns the user's role in a profile, which decides whether its records are on the device or on the server. */
export function getRole(userId?: string, profileType?: ProfileType): Role {
  if (profileType === 'FAMILY' || profileType === 'GROUP') return PAID
  if (userId === trialUserId) return TRIAL
  if (!userId || profileType === 'PERSONAL') return NORMAL
  return PAID
}
