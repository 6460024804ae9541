import { DEFAULT_LANG, type Language } from '../../src/core/constants/languages.ts'
import { defineCollection } from '../base/collection.ts'
import { accountsSharingWith } from '../profiles/profile.ts'

export interface Account {
  _id: string
  createdAt: number
  /** As it was typed; `addressKey` finds it whatever the letter case. */
  address: string
  addressKey: string
  isVerified: boolean
  /** null for an account that signs in through a provider only. */
  passwordHash: string | null
  name: string
  picture: string
  language: Language | null
  latestActiveAccountProfileId: string | null
  isReadTutorial: boolean
  /** Only the name is left, for the records that others share with this person. */
  isWiped: boolean
}

export const accounts = defineCollection<Account, 'addressKey'>({
  name: 'accounts',
  indexes: [['addressKey']],
  audience: (account) => [account._id, ...accountsSharingWith(account._id)],
})

export const toAddressKey = (address: string) => address.trim().toLowerCase()

export function findByAddress(address: string): Account | undefined {
  const addressKey = toAddressKey(address)
  return addressKey ? accounts.find({ addressKey })[0] : undefined
}

export const languageOf = (account: Account): Language => account.language ?? DEFAULT_LANG

/** Who somebody is to others; looked up whenever it is shown, so that a new name shows everywhere. */
export function personOf(userId: string | null | undefined): { name: string; picture: string } {
  return accounts.get(userId) ?? { name: '', picture: '' }
}

/** The account as the app keeps it, without its profiles. */
export function toUser(account: Account) {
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
