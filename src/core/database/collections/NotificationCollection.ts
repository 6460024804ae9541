/*
 * Defines the stored reminder settings, with the daily reminder as a nested record, and stamps new
 * ones with equal creation and modification times.
 */
import type { WeekDay } from '@/core/constants/weekDays'
import {
  booleanField,
  dateField,
  integerField,
  listField,
  objectIdField,
  textField,
} from '@/core/database/fields'
import { defineSchema, type InputOf } from '@/core/database/schema'

/**
 * `hour` and `minute` accept whole numbers without a range check, so 24 or -1 would pass. Callers
 * keep them within a clock's range.
 */
export const AddTransactionRemindSchema = defineSchema('add_transaction_remind', {
  days: listField(textField<WeekDay>()),
  isReminded: booleanField(),
  hour: integerField(),
  minute: integerField(),
})

const schema = defineSchema('notification', {
  _id: objectIdField(),
  addTransactionRemind: AddTransactionRemindSchema,
  tutorialRemind: booleanField(),
  updateRemind: booleanField(),
  createdAt: dateField(),
  modifiedAt: dateField(),
})

/** The reminder settings of the local profiles. Each record has the `_id` of its profile. */
export const NotificationCollection = {
  schema,
  // `_id` stays in the input type because no id is created here; the caller passes the profile's.
  generate(input: Omit<InputOf<typeof schema>, 'createdAt' | 'modifiedAt'>) {
    const now = new Date()
    return { ...input, createdAt: now, modifiedAt: now }
  },
}
