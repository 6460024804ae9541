import { date, list, objectId, optional, text } from '@/core/database/fields'
import { ObjectId } from '@/core/database/objectId'
import { defineSchema, type GivenOf } from '@/core/database/schema'
import type { AccountProfileCurrency, ProfileType } from '@/core/types/accountProfile'

export const MembersAccountProfileSchema = defineSchema('member_account_profiles', {
  userId: text(),
  nickname: optional(text()),
})

export const CurrencyAccountProfileSchema = defineSchema('currency_account_profiles', {
  code: text(),
  type: text<AccountProfileCurrency['type']>(),
})

const schema = defineSchema('account_profiles', {
  _id: objectId(),
  createdAt: date(),
  modifiedAt: date(),
  members: list(MembersAccountProfileSchema),
  profileType: text<ProfileType>(),
  currencies: list(CurrencyAccountProfileSchema),
  avatar: optional(text()),
  name: text(),
})

/** The local profiles, which are stored only on this device. */
export const AccountProfilesCollection = {
  schema,
  generate(input: Omit<GivenOf<typeof schema>, '_id' | 'createdAt' | 'modifiedAt'>) {
    const now = new Date()
    return { ...input, _id: ObjectId.create(), createdAt: now, modifiedAt: now }
  },
}
