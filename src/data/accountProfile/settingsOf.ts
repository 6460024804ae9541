import type { ProfileChanges, ProfileSetting } from '@/core/types/accountProfile'

/** What is sent, kept and compared of a profile. The compiler asks for a new one. */
const SETTINGS: Record<ProfileSetting, true> = { name: true, avatar: true, currencies: true }

/** The settings in a profile or a change of it; what is not given is undefined. */
export const settingsOf = (given: ProfileChanges): ProfileChanges =>
  Object.fromEntries(
    Object.keys(SETTINGS).map((setting) => [setting, given[setting as ProfileSetting]]),
  )
