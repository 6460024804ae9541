import { trialUserId } from '@/core/constants/guest'
import type { ProfileType } from '@/core/types/accountProfile'

/** Exactly one flag is true; only `isPaid` means that the records live on the server. */
export interface Role {
  isTrial: boolean
  isNormal: boolean
  isPaid: boolean
}

const TRIAL: Role = { isTrial: true, isNormal: false, isPaid: false }
const NORMAL: Role = { isTrial: false, isNormal: true, isPaid: false }
const PAID: Role = { isTrial: false, isNormal: false, isPaid: true }

/** Who is working, and with that where the records of the selected profile live. */
export function roleOf(userId?: string, profileType?: ProfileType): Role {
  if (profileType === 'FAMILY' || profileType === 'GROUP') return PAID
  if (userId === trialUserId) return TRIAL
  if (!userId || profileType === 'PERSONAL') return NORMAL
  return PAID
}
