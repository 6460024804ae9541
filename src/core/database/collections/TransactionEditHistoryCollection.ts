import { date, objectId, text } from '@/core/database/fields'
import { ObjectId } from '@/core/database/objectId'
import { defineSchema, type GivenOf } from '@/core/database/schema'

const schema = defineSchema('transaction_edit_history', {
  _id: objectId(),
  transactionId: text(),
  userId: text(),
  type: text(),
  /** Details of the edit as JSON. */
  editDetail: text(),
  createdAt: date(),
})

export const TransactionEditHistoryCollection = {
  schema,
  generate: (input: Omit<GivenOf<typeof schema>, '_id' | 'createdAt'>) => ({
    ...input,
    _id: ObjectId.create(),
    createdAt: new Date(),
  }),
}
