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

/** The signed-in user. A guest has one too, which is stored in the local database and has no emails. */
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

/** An unsent edit in the form in which earlier releases stored it. */
export interface UnsentChange extends Pick<UserInfo, 'language' | 'profile'> {
  notifications?: Partial<NotificationSettings>
}

export type SocialType = 'facebook' | 'google' | 'apple'

/** The account that takes over the guest's records on this device. */
export interface SyncTrialUser {
  userIdSync: string
  accessTokenSync: string
}
