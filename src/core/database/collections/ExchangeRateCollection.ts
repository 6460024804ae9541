/*
 * Defines the stored form of an exchange rate and gives new ones an id. `value` has to be a finite
 * number, but zero and negative numbers pass.
 */
import { numberField, objectIdField, optionalField, textField } from '@/core/database/fields'
import { ObjectId } from '@/core/database/objectId'
import { defineSchema, type InputOf } from '@/core/database/schema'

const schema = defineSchema('exchange_rate', {
  _id: objectIdField(),
  name: optionalField(textField()),
  value: numberField(),
  code: textField(),
})

/** A local copy of the server's exchange rates. */
export const ExchangeRateCollection = {
  schema,
  generate: (input: Omit<InputOf<typeof schema>, '_id'>) => ({ ...input, _id: ObjectId.create() }),
}
