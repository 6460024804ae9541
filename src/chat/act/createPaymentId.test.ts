/*
 * Checks that two random message ids and four positions give eight different valid ids, and that
 * building them again from the same input changes nothing.
 */
import { ObjectId } from '@/core/database/objectId'
import { randomUUID } from '@/core/platform/randomId'
import { createPaymentId } from './createPaymentId'

test('creates a unique id for each payment, and the same one each time', () => {
  const messages = [randomUUID(), randomUUID()]
  const createIds = () =>
    messages.flatMap((id) => [0, 1, 16, 300].map((position) => createPaymentId(id, position)))
  expect(createIds()).toEqual(createIds())
  expect(new Set(createIds()).size).toBe(8)
  expect(createIds().every(ObjectId.isValid)).toBe(true)
})
