import { DEFAULT_LANG, type Language } from '../../src/core/constants/languages.ts'
import { defineCollection } from '../base/collection.ts'
import { findAccountsSharingWith } from '../profiles/profile.ts'

export interface Account {
  _id: string
  createdAt: number
  /** The address as the user typed it. `addressKey` is used to find it in any letter case. */
  address: string
  addressKey: string
  isVerified: boolean
  /** Null if the user only signs in through a provider. */
  passwordHash: string | null
  name: string
  picture: string
  language: Language | null
  latestActiveAccountProfileId: string | null
  isReadTutorial: boolean
  /** Whether the account was deleted. Its name stays for the records that other users share with it. */
  isWiped: boolean
}

export const accounts = defineCollection<Account, 'addressKey'>({
  name: 'accounts',
  indexes: [['addressKey']],
  audience: (account) => [account._id, ...findAccountsSharingWith(account._id)],
})

export const toAddressKey = (address: string) => address.trim().toLowerCase()

export function findAccountByAddress(address: string): Account | undefined {
  const addressKey = toAddressKey(address)
  return addressKey ? accounts.find({ addressKey })[0] : undefined
}

export const getLanguage = (account: Account): Language => account.language ?? DEFAULT_LANG

/** Returns the name and picture of a user. Records do not contain them, so a new name appears everywhere. */
export function getNameAndPicture(userId: string | null | undefined): {
  name: string
  picture: string
} {
  return accounts.get(userId) ?? { name: '', picture: '' }
}

/** Converts an account to the user that the app stores, without the profiles. */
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
