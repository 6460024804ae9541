import { DEFAULT_LANG, type Language } from '../../src/core/constants/languages.ts'
import { defineCollection } from '../base/collection.ts'
import { findCoMemberIds } from '../profiles/profile.ts'

export interface Account {
  _id: string
  createdAt: number
  /** The email address as the user typed it. Lookups use `addressKey`, which is in lower case. */
  address: string
  addressKey: string
  isVerified: boolean
  /** Null if the user signs in through an external provider and has no password. */
  passwordHash: string | null
  name: string
  picture: string
  language: Language | null
  latestActiveAccountProfileId: string | null
  isReadTutorial: boolean
  /** Whether the user deleted the account. The record stays, because other users still see the name. */
  isWiped: boolean
}

export const accounts = defineCollection<Account, 'addressKey'>({
  name: 'accounts',
  indexes: [['addressKey']],
  audience: (account) => [account._id, ...findCoMemberIds(account._id)],
})

export const toAddressKey = (address: string) => address.trim().toLowerCase()

export function findAccountByAddress(address: string): Account | undefined {
  const addressKey = toAddressKey(address)
  return addressKey ? accounts.find({ addressKey })[0] : undefined
}

export const getLanguage = (account: Account): Language => account.language ?? DEFAULT_LANG

/** Returns the user's current name and picture, or empty strings if the user is unknown. */
export function getNameAndPicture(userId: string | null | undefined): {
  name: string
  picture: string
} {
  return accounts.get(userId) ?? { name: '', picture: '' }
}

/** Returns the account data that is sent to the app. Leaves out secrets such as the password hash. */
export function toUserView(account: Account) {
  return {
    _id: account._id,
    language: account.language,
    profile: {
      name: account.name,
      state: null,
      hasPass: account.passwordHash !== null,
      profile_pic: account.picture,
      latestActiveAccountProfileId: account.latestActiveAccountProfileId,
    },
    emails: [{ address: account.address, verified: account.isVerified }],
    isReadTutorial: account.isReadTutorial,
  }
}
