/*
 * Defines the stored form of a transaction, with its tags as nested records, and builds new ones.
 * `generate` derives a lowercase description from the input and fills in the id and timestamps.
 */
import {
  booleanField,
  dateField,
  listField,
  numberField,
  objectIdField,
  textField,
  withDefault,
} from '@/core/database/fields'
import { ObjectId } from '@/core/database/objectId'
import { defineSchema, type InputOf } from '@/core/database/schema'
import type { TransactionType } from '@/core/types/transaction'

export const TagsSchema = defineSchema('tag', {
  tagId: textField(),
  tag: textField(),
})

const schema = defineSchema('transactions', {
  _id: objectIdField(),
  createdAt: dateField(),
  modifiedAt: dateField(),
  amount: numberField(),
  currency: textField(),
  description: textField(),
  descriptionNormalize: textField(),
  date: dateField(),
  category: textField(),
  tags: listField(TagsSchema),
  type: textField<TransactionType>(),
  userId: textField(),
  accountProfileId: textField(),
  isDeleted: withDefault(booleanField(), false),
})

/**
 * The fields that `generate` sets itself. `_id` is among them, but is added back as an optional
 * input.
 */
type Generated = '_id' | 'createdAt' | 'modifiedAt' | 'descriptionNormalize'

export const TransactionsCollection = {
  schema,
  generate(input: Omit<InputOf<typeof schema>, Generated> & { _id?: string }) {
    const now = new Date()
    // A given `_id` is kept, and null or undefined leads to a new one. Lowercasing leaves accents
    // alone: "Café" becomes "café".
    return {
      ...input,
      _id: input._id ?? ObjectId.create(),
      createdAt: now,
      modifiedAt: now,
      descriptionNormalize: input.description.toLowerCase(),
    }
  },
}
