import type { ColorKey } from '@/core/constants/colors'
import type { IconName } from '@/core/constants/iconNames'

export type ProfileType = 'PERSONAL' | 'PERSONAL_PREMIUM' | 'FAMILY' | 'GROUP'

export type MemberState =
  | 'Accepted'
  | 'Pending'
  | 'Declined'
  | 'Removed'
  | 'Leaved'
  | 'PendingFormer'
  | 'DeclinedFormer'
  | 'RemovedFormer'
  | 'AccountWiped'
  | 'RemovedAccountWiped'

export interface AccountProfileMember {
  userId: string | null
  nickname?: string | null
  /** An empty or missing state counts as accepted. */
  state?: MemberState | '' | null
  role?: 'Owner' | 'Member' | null
  emailAddress?: string | null
}

export type RelationShip = 'You' | 'Owner' | 'SharedByYou' | 'SharedByOthers'

/** A member as the sharing screens see it. */
export interface SharedMember extends AccountProfileMember {
  userProfileName?: string | null
  userProfileAvatar?: string | null
  inviterId?: string | null
  relationShip?: RelationShip | null
  /** A display colour that the device gives, in the order of the list. */
  color?: string
}

export interface AccountProfileCurrency {
  code: string
  /** Exactly one currency of a profile is its main one: totals, reports and jars use it. */
  type: 'DEFAULT' | 'SUB'
}

export interface DefaultAvatar {
  icon: IconName
  color: ColorKey
}

/** One ledger: its transactions, pinned pages, reports and jars belong together. */
export interface AccountProfile {
  _id: string
  name: string
  profileType: ProfileType
  members: AccountProfileMember[]
  currencies: AccountProfileCurrency[]
  language?: string | null
  avatar?: string | null
  createdAt?: string | number
  modifiedAt?: string | number
  avatarDefault?: DefaultAvatar
  /** The user left this shared profile or was removed from it: reads its past, changes nothing. */
  isUserNotInProfile?: boolean
}

/** What stays as it was made, what has a way of its own, and what only the device knows. */
type FixedField =
  | '_id'
  | 'profileType'
  | 'members'
  | 'language'
  | 'createdAt'
  | 'modifiedAt'
  | 'avatarDefault'
  | 'isUserNotInProfile'

/** What can be set in a profile. So can a new field of it, unless it is named above. */
export type ProfileSetting = Exclude<keyof AccountProfile, FixedField>

export type ProfileChanges = Partial<Pick<AccountProfile, ProfileSetting>>

/** How many messages of a profile's chat nobody has read yet. */
export interface UnreadCount {
  _id: string
  accountProfileId: string
  userUnreadCount?: number | null
}
