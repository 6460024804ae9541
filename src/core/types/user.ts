import type { Language } from '@/core/constants/languages'
import type { NotificationSettings } from './notification'

export interface UserEmail {
  address: string
  verified: boolean
}

export interface UserProfile {
  name?: string | null
  profile_pic?: string | null
  latestActiveAccountProfileId?: string | null
  hasPass?: boolean | null
  state?: string | null
}

/** The signed-in user or a guest. A guest exists only in the local database and has no emails. */
export interface UserInfo {
  _id: string
  emails?: UserEmail[] | null
  profile?: UserProfile | null
  language?: Language | null
  isReadTutorial?: boolean | null
  latestDeviceToken?: string | null
}

/** The fields of an account that the user can edit. */
export type UserFields = Pick<UserInfo, 'language'> &
  Pick<UserProfile, 'name' | 'profile_pic' | 'latestActiveAccountProfileId'>

/** An edit that an earlier release of the app has stored but not sent to the server. */
export interface UnsentChange extends Pick<UserInfo, 'language' | 'profile'> {
  notifications?: Partial<NotificationSettings>
}

export type SocialType = 'facebook' | 'google' | 'apple'

/** The account to which a guest's records on this device are transferred. */
export interface SyncTrialUser {
  userIdSync: string
  accessTokenSync: string
}
