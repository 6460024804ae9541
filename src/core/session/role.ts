import { trialUserId } from '@/core/constants/guest'
import type { ProfileType } from '@/core/types/accountProfile'

/**
 * The user's role in a profile. Exactly one flag is true. If it is `isPaid`, the profile's records are on the
 * server, otherwise on the device.
 */
export interface Role {
  isTrial: boolean
  isNormal: boolean
  isPaid: boolean
}

const TRIAL: Role = { isTrial: true, isNormal: false, isPaid: false }
const NORMAL: Role = { isTrial: false, isNormal: true, isPaid: false }
const PAID: Role = { isTrial: false, isNormal: false, isPaid: true }

/**
 * Returns the user's role in a profile. The role decides whether the profile's records are on the device or
 * on the server.
 */
export function getRole(userId?: string, profileType?: ProfileType): Role {
  if (profileType === 'FAMILY' || profileType === 'GROUP') return PAID
  if (userId === trialUserId) return TRIAL
  if (!userId || profileType === 'PERSONAL') return NORMAL
  return PAID
}
