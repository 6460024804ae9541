import type { WeekDay } from '@/core/constants/weekDays'
import { bool, date, int, list, objectId, text } from '@/core/database/fields'
import { defineSchema, type GivenOf } from '@/core/database/schema'

export const AddTransactionRemindSchema = defineSchema('add_transaction_remind', {
  days: list(text<WeekDay>()),
  isReminded: bool(),
  hour: int(),
  minute: int(),
})

const schema = defineSchema('notification', {
  _id: objectId(),
  addTransactionRemind: AddTransactionRemindSchema,
  tutorialRemind: bool(),
  updateRemind: bool(),
  createdAt: date(),
  modifiedAt: date(),
})

/** The reminder settings of the local profiles. Each record has the `_id` of its profile. */
export const NotificationCollection = {
  schema,
  generate(input: Omit<GivenOf<typeof schema>, 'createdAt' | 'modifiedAt'>) {
    const now = new Date()
    return { ...input, createdAt: now, modifiedAt: now }
  },
}
