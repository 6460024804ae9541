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
  /** An empty or missing state means "Accepted". */
  state?: MemberState | '' | null
  role?: 'Owner' | 'Member' | null
  emailAddress?: string | null
}

export type RelationShip = 'You' | 'Owner' | 'SharedByYou' | 'SharedByOthers'

/** A member with the details that the sharing screens show. */
export interface SharedMember extends AccountProfileMember {
  userProfileName?: string | null
  userProfileAvatar?: string | null
  inviterId?: string | null
  relationShip?: RelationShip | null
  /** The avatar colour, which the app assigns by the member's position in the list. */
  color?: string
}

export interface AccountProfileCurrency {
  code: string
  /** "DEFAULT" marks the main currency, which totals, reports and jars use. Every profile has exactly one. */
  type: 'DEFAULT' | 'SUB'
}

export interface DefaultAvatar {
  icon: IconName
  color: ColorKey
}

/** A ledger with its own transactions, pinned pages, reports and jars. */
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
  /**
   * Whether the user has left this shared profile or was removed from it. The user can then only read its
   * history.
   */
  isUserNotInProfile?: boolean
}

/**
 * The fields that are not settings, because they never change, are changed elsewhere, or exist only on the
 * device.
 */
type FixedField =
  | '_id'
  | 'profileType'
  | 'members'
  | 'language'
  | 'createdAt'
  | 'modifiedAt'
  | 'avatarDefault'
  | 'isUserNotInProfile'

/** The settings of a profile. A new field is a setting unless it is listed in `FixedField`. */
export type ProfileSetting = Exclude<keyof AccountProfile, FixedField>

export type ProfileChanges = Partial<Pick<AccountProfile, ProfileSetting>>

/** The number of messages that the user has not read in a profile's chat. */
export interface UnreadCount {
  _id: string
  accountProfileId: string
  userUnreadCount?: number | null
}
