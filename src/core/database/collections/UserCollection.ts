import type { Language } from '@/core/constants/languages'
import { dateField, dictionaryField, optionalField, textField } from '@/core/database/fields'
import { defineSchema } from '@/core/database/schema'
import type { UserProfile } from '@/core/types/user'

const schema = defineSchema('users', {
  _id: textField(),
  createdAt: dateField(),
  profile:
    dictionaryField<Pick<UserProfile, 'name' | 'profile_pic' | 'latestActiveAccountProfileId'>>(),
  language: optionalField(textField<Language>()),
})

interface NewUser {
  _id: string
  profile: { name: string; profile_pic: string }
  language?: Language | null
}

/** The owner of the local records: a guest, or the account to which a guest's records were transferred. */
export const UserCollection = {
  schema,
  generate: ({ _id, profile: { name, profile_pic }, language }: NewUser) => ({
    _id,
    createdAt: new Date(),
    profile: { name, profile_pic },
    language,
  }),
}
