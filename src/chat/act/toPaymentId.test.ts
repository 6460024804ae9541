/*
 * Checks that two random message ids and positions up to 300, which is 012c in padded hex, give
 * distinct, repeatable and valid object ids.
 */
import { ObjectId } from '@/core/database/objectId'
import { randomUUID } from '@/core/platform/randomId'
import { toPaymentId } from './toPaymentId'

test('each payment of each message has an id of its own, which stays the same', () => {
  const messages = [randomUUID(), randomUUID()]
  const name = () => messages.flatMap((id) => [0, 1, 16, 300].map((at) => toPaymentId(id, at)))
  expect(name()).toEqual(name())
  expect(new Set(name()).size).toBe(8)
  expect(name().every(ObjectId.isValid)).toBe(true)
})
