/*
 * Defines the stored form of an edit to a transaction, and adds an id and the current time to new
 * ones.
 */
import { dateField, objectIdField, textField } from '@/core/database/fields'
import { ObjectId } from '@/core/database/objectId'
import { defineSchema, type InputOf } from '@/core/database/schema'

const schema = defineSchema('transaction_edit_history', {
  _id: objectIdField(),
  transactionId: textField(),
  userId: textField(),
  type: textField(),
  /** Details of the edit as JSON. */
  editDetail: textField(),
  createdAt: dateField(),
})

export const TransactionEditHistoryCollection = {
  schema,
  // `editDetail` has to be serialized by the caller, since its field accepts text and not objects.
  generate: (input: Omit<InputOf<typeof schema>, '_id' | 'createdAt'>) => ({
    ...input,
    _id: ObjectId.create(),
    createdAt: new Date(),
  }),
}
