import type { ProfileChanges, ProfileSetting } from '@/core/types/accountProfile'

/** All profile settings. This is an object instead of an array, so that the compiler reports a missing setting. */
const SETTINGS: Record<ProfileSetting, true> = { name: true, avatar: true, currencies: true }

/** Returns the settings of a profile without its other fields. Missing settings are undefined. */
export const pickProfileSettings = (profile: ProfileChanges): ProfileChanges =>
  Object.fromEntries(
    Object.keys(SETTINGS).map((setting) => [setting, profile[setting as ProfileSetting]]),
  )
