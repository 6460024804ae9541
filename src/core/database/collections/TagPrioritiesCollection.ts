/*
 * Defines the stored count per user and tag, and adds an id to new ones. `generate` does not look
 * for an existing record of the same pair.
 */
import { dateField, integerField, objectIdField, textField } from '@/core/database/fields'
import { ObjectId } from '@/core/database/objectId'
import { defineSchema, type InputOf } from '@/core/database/schema'

const schema = defineSchema('tag_priorities', {
  _id: objectIdField(),
  userId: textField(),
  tagId: textField(),
  priorityPoint: integerField(),
  createdAt: dateField(),
})

/** Counts how often each user has used each tag. */
export const TagPrioritiesCollection = {
  schema,
  generate: (input: Omit<InputOf<typeof schema>, '_id'>) => ({ ...input, _id: ObjectId.create() }),
}
