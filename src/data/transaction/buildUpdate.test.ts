/*
 * Checks what an update sends when the server's transaction differs from the one that the editor
 * read. Each case gives `send` the version that was read, the fields that have changed on the
 * server since, and the wanted edit. The client is mocked, so `buildUpdate` receives the changed
 * version when it asks for the present transaction.
 */
import { client } from '@/core/server/client'
import type { Transaction } from '@/core/types/transaction'
import { sampleTransaction } from '@/test/samples'
import { buildUpdate } from './buildUpdate'
import { findChanges, findTakenBack } from './findChanges'
import type { TransactionInput } from './serverTransaction'

jest.mock('@/core/server/client')

const share = (memberId: string, amount: number) => ({ memberId, amount })
const [withDung, withoutDung, doubled] = [
  [share('an', 5), share('dung', 5)],
  [share('an', 10)],
  [share('dung', 10), share('an', 10)],
]

/** What is sent of a change when the transaction has become another one since it was read. */
function send(
  read: Partial<Transaction>,
  since: Partial<Transaction>,
  wanted: TransactionInput,
  edited: TransactionInput[] = [],
) {
  const transaction = sampleTransaction('bill', read)
  const transactionDetail = { ...transaction, ...since }
  jest.mocked(client.request).mockResolvedValue({ transactionDetail })
  const edit = { transaction: wanted, read: transaction }
  const pending = edited.map((earlier) => findChanges({ transaction: earlier, read: transaction }))
  // The changes are spread last, so they win if a field is also among those taken back.
  const fields = { ...findTakenBack(edit, pending), ...findChanges(edit) }
  return buildUpdate({ id: 'bill', read: transaction, pending }, fields)
}

test('a tag that somebody else has given or taken meanwhile stays so', async () => {
  const tags = { read: ['food', 'trip'], since: ['food', 'work'], wanted: ['food', 'trip', 'Chi'] }
  // Compared with what was read, only "Chi" is new, so it alone is added to the server's list, and
  // "trip" stays removed.
  expect(await send({ tags: tags.read }, { tags: tags.since }, { tags: tags.wanted })).toEqual({
    tags: ['food', 'work', 'Chi'],
  })
  // The answer to a change was lost: what the person tried is no wish of somebody else.
  const pending = [{ tags: ['food', 'work'] }]
  expect(
    await send({ tags: tags.read }, { tags: tags.since }, { tags: tags.read }, pending),
  ).toEqual({
    tags: ['food', 'trip'],
  })
})

test('a bill is not divided as it was before somebody was taken out of it', async () => {
  const bill = { type: 'GROUP_EXPENSE', splitFor: withDung } as const
  const change = { amount: 20, splitFor: doubled }
  expect(await send(bill, { splitFor: [...withDung].reverse() }, change)).toMatchObject(change)
  // The split with one member matches neither the one that was read nor the wanted one, so the
  // edit is rejected.
  await expect(send(bill, { splitFor: withoutDung }, change)).rejects.toThrow()
  // The answer to a first try was lost.
  expect(await send(bill, { splitFor: [...doubled].reverse() }, change)).toMatchObject(change)
})

test('an income is not divided over the jars by an amount that it no longer has', async () => {
  const income = { type: 'INCOME', amount: 60 } as const
  const change = { budgets: [{ type: 'play', amount: 60 }] }
  expect(await send(income, { description: 'Wages' }, change)).toMatchObject(change)
  // The edit has no amount of its own, so the 60 in the jars is compared with the server's 30.
  await expect(send(income, { amount: 30 }, change)).rejects.toThrow()
})
