import { double, objectId, optional, text } from '@/core/database/fields'
import { ObjectId } from '@/core/database/objectId'
import { defineSchema, type GivenOf } from '@/core/database/schema'

const schema = defineSchema('exchange_rate', {
  _id: objectId(),
  name: optional(text()),
  value: double(),
  code: text(),
})

/** A local copy of the server's exchange rates. */
export const ExchangeRateCollection = {
  schema,
  generate: (input: Omit<GivenOf<typeof schema>, '_id'>) => ({ ...input, _id: ObjectId.create() }),
}
