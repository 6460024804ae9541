import type { Language } from '@/core/constants/languages'
import { date, objectId, text } from '@/core/database/fields'
import { ObjectId } from '@/core/database/objectId'
import { defineSchema, type GivenOf } from '@/core/database/schema'

const schema = defineSchema('tag_collection', {
  _id: objectId(),
  name: text(),
  type: text<'DEFAULT' | 'CUSTOM'>(),
  transactionType: text<'EXPENSE' | 'INCOME'>(),
  language: text<Language>(),
  createdAt: date(),
})

/** All tags on the device: the built-in ones and those that any user has added. */
export const TagCollection = {
  schema,
  generate: (input: Omit<GivenOf<typeof schema>, '_id'>) => ({ ...input, _id: ObjectId.create() }),
}
