import type { ProfileChanges, ProfileSetting } from '@/core/types/accountProfile'

/** The settings that are sent, stored and compared. A new setting does not compile until it is listed here. */
const SETTINGS: Record<ProfileSetting, true> = { name: true, avatar: true, currencies: true }

/** Returns only the settings of a profile or of a change to it. Missing settings are undefined. */
export const pickProfileSettings = (profile: ProfileChanges): ProfileChanges =>
  Object.fromEntries(
    Object.keys(SETTINGS).map((setting) => [setting, profile[setting as ProfileSetting]]),
  )
