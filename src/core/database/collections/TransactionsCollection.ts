import { bool, date, double, list, objectId, text, withDefault } from '@/core/database/fields'
import { ObjectId } from '@/core/database/objectId'
import { defineSchema, type GivenOf } from '@/core/database/schema'
import type { TransactionType } from '@/core/types/transaction'

export const TagsSchema = defineSchema('tag', {
  tagId: text(),
  tag: text(),
})

const schema = defineSchema('transactions', {
  _id: objectId(),
  createdAt: date(),
  modifiedAt: date(),
  amount: double(),
  currency: text(),
  description: text(),
  descriptionNormalize: text(),
  date: date(),
  category: text(),
  tags: list(TagsSchema),
  type: text<TransactionType>(),
  userId: text(),
  accountProfileId: text(),
  isDeleted: withDefault(bool(), false),
})

type Generated = '_id' | 'createdAt' | 'modifiedAt' | 'descriptionNormalize'

export const TransactionsCollection = {
  schema,
  generate(input: Omit<GivenOf<typeof schema>, Generated> & { _id?: string }) {
    const now = new Date()
    return {
      ...input,
      _id: input._id ?? ObjectId.create(),
      createdAt: now,
      modifiedAt: now,
      descriptionNormalize: input.description.toLowerCase(),
    }
  },
}
