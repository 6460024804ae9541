import { date, int, objectId, text } from '@/core/database/fields'
import { ObjectId } from '@/core/database/objectId'
import { defineSchema, type GivenOf } from '@/core/database/schema'

const schema = defineSchema('tag_priorities', {
  _id: objectId(),
  userId: text(),
  tagId: text(),
  priorityPoint: int(),
  createdAt: date(),
})

/** Counts how often each user has used each tag. */
export const TagPrioritiesCollection = {
  schema,
  generate: (input: Omit<GivenOf<typeof schema>, '_id'>) => ({ ...input, _id: ObjectId.create() }),
}
