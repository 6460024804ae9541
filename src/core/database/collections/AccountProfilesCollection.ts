/*
 * Describes the stored form of a profile and builds new ones. Members and currencies have schemas
 * of their own and lie as lists inside the profile record. `generate` adds the id and timestamps
 * to the caller's input, but it checks nothing: validation is the job of the fields' `accept`.
 */
import {
  dateField,
  listField,
  objectIdField,
  optionalField,
  textField,
} from '@/core/database/fields'
import { ObjectId } from '@/core/database/objectId'
import { defineSchema, type InputOf } from '@/core/database/schema'
import type { AccountProfileCurrency, ProfileType } from '@/core/types/accountProfile'

export const MembersAccountProfileSchema = defineSchema('member_account_profiles', {
  userId: textField(),
  nickname: optionalField(textField()),
})

/**
 * The type argument of `textField` guides the compiler alone. At runtime, a string of any content
 * passes.
 */
export const CurrencyAccountProfileSchema = defineSchema('currency_account_profiles', {
  code: textField(),
  type: textField<AccountProfileCurrency['type']>(),
})

const schema = defineSchema('account_profiles', {
  _id: objectIdField(),
  createdAt: dateField(),
  modifiedAt: dateField(),
  members: listField(MembersAccountProfileSchema),
  profileType: textField<ProfileType>(),
  currencies: listField(CurrencyAccountProfileSchema),
  avatar: optionalField(textField()),
  name: textField(),
})

/** The local profiles, which are stored only on this device. */
export const AccountProfilesCollection = {
  schema,
  generate(input: Omit<InputOf<typeof schema>, '_id' | 'createdAt' | 'modifiedAt'>) {
    // Both timestamps share one date, so they are exactly equal in a new profile.
    const now = new Date()
    return { ...input, _id: ObjectId.create(), createdAt: now, modifiedAt: now }
  },
}
