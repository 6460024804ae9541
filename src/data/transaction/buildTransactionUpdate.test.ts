import { client } from '@/core/server/client'
import type { Transaction } from '@/core/types/transaction'
import { createSampleTransaction } from '@/test/samples'
import { buildTransactionUpdate } from './buildTransactionUpdate'
import { findRevertedFields, findTransactionChanges } from './findTransactionChanges'
import type { TransactionInput } from './serverTransaction'

jest.mock('@/core/server/client')

const share = (memberId: string, amount: number) => ({ memberId, amount })
const [withDung, withoutDung, doubled] = [
  [share('an', 5), share('dung', 5)],
  [share('an', 10)],
  [share('dung', 10), share('an', 10)],
]

/** Builds the update for an edit of a transaction that has changed on the server since the editor loaded it. */
function send(
  read: Partial<Transaction>,
  changedElsewhere: Partial<Transaction>,
  wanted: TransactionInput,
  pendingEdits: TransactionInput[] = [],
) {
  const transaction = createSampleTransaction('bill', read)
  const transactionDetail = { ...transaction, ...changedElsewhere }
  jest.mocked(client.request).mockResolvedValue({ transactionDetail })
  const edit = { transaction: wanted, read: transaction }
  const pending = pendingEdits.map((earlier) =>
    findTransactionChanges({ transaction: earlier, read: transaction }),
  )
  const fields = { ...findRevertedFields(edit, pending), ...findTransactionChanges(edit) }
  return buildTransactionUpdate({ id: 'bill', read: transaction, pending }, fields)
}

test('keeps tags that another user has added or removed in the meantime', async () => {
  const tags = { read: ['food', 'trip'], since: ['food', 'work'], wanted: ['food', 'trip', 'Chi'] }
  expect(await send({ tags: tags.read }, { tags: tags.since }, { tags: tags.wanted })).toEqual({
    tags: ['food', 'work', 'Chi'],
  })
  // The tag "work" comes from the user's own edit, whose answer was lost. Now the user takes that edit back.
  const pending = [{ tags: ['food', 'work'] }]
  expect(
    await send({ tags: tags.read }, { tags: tags.since }, { tags: tags.read }, pending),
  ).toEqual({
    tags: ['food', 'trip'],
  })
})

test('refuses to split a bill from which a member was removed in the meantime', async () => {
  const bill = { type: 'GROUP_EXPENSE', splitFor: withDung } as const
  const change = { amount: 20, splitFor: doubled }
  expect(await send(bill, { splitFor: [...withDung].reverse() }, change)).toMatchObject(change)
  await expect(send(bill, { splitFor: withoutDung }, change)).rejects.toThrow()
  // The new split is already on the server, because only the answer to an earlier attempt was lost.
  expect(await send(bill, { splitFor: [...doubled].reverse() }, change)).toMatchObject(change)
})

test('refuses to divide an income between the jars when its amount has changed in the meantime', async () => {
  const income = { type: 'INCOME', amount: 60 } as const
  const change = { budgets: [{ type: 'play', amount: 60 }] }
  expect(await send(income, { description: 'Wages' }, change)).toMatchObject(change)
  await expect(send(income, { amount: 30 }, change)).rejects.toThrow()
})
