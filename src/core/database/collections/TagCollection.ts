/*
 * Defines the stored form of a tag and gives new tags an id. The two unions limit what the
 * compiler accepts, whereas the fields check just for a string.
 */
import type { Language } from '@/core/constants/languages'
import { dateField, objectIdField, textField } from '@/core/database/fields'
import { ObjectId } from '@/core/database/objectId'
import { defineSchema, type InputOf } from '@/core/database/schema'

const schema = defineSchema('tag_collection', {
  _id: objectIdField(),
  name: textField(),
  type: textField<'DEFAULT' | 'CUSTOM'>(),
  transactionType: textField<'EXPENSE' | 'INCOME'>(),
  language: textField<Language>(),
  createdAt: dateField(),
})

/** The built-in tags, and the tags that users have added on this device. */
export const TagCollection = {
  schema,
  // `createdAt` is not generated here, so the caller has to pass it.
  generate: (input: Omit<InputOf<typeof schema>, '_id'>) => ({ ...input, _id: ObjectId.create() }),
}
