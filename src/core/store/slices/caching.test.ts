/*
 * Runs actions straight through the caching reducer, without a store, to check how replies change
 * the message that started their thread. Every case begins with `openThread`, which the reducer
 * copies instead of mutating, so the cases can share it. The type and transaction of a reply
 * decide how the list of recorded transactions changes.
 */
import type { Transaction } from '@/core/types/transaction'
import { createSampleMessage, createSampleTransaction } from '@/test/samples'
import caching, { sendMessageFreeProfile, sendThreadMessageFreeProfile } from './caching'

const coffee = createSampleTransaction('t')
const editedCoffee = createSampleTransaction('t', { amount: 4 })

const createReply = (type: 'ADD_INCOME' | 'EDIT_TRANSACTION', transaction: Transaction) =>
  sendThreadMessageFreeProfile({
    accountProfileId: 'p',
    messageId: 'head',
    message: [{ ...createSampleMessage(type), type, payload: { newValue: [transaction] } }],
  })

/**
 * The thread already contains its first message, so its count is 1 before a case adds replies, and
 * two replies make it 3.
 */
const openThread = [
  sendMessageFreeProfile({ accountProfileId: 'p', message: [createSampleMessage('head')] }),
  sendThreadMessageFreeProfile({
    accountProfileId: 'p',
    messageId: 'head',
    message: [createSampleMessage('head')],
  }),
].reduce(caching, caching(undefined, { type: '' }))

test.each([
  ['a new transaction', [createReply('ADD_INCOME', coffee)], [coffee]],
  [
    'a transaction once when it is added twice',
    [createReply('ADD_INCOME', coffee), createReply('ADD_INCOME', coffee)],
    [coffee],
  ],
  [
    'the new version of an edited transaction',
    [createReply('ADD_INCOME', coffee), createReply('EDIT_TRANSACTION', editedCoffee)],
    [editedCoffee],
  ],
  ['no edit of a transaction from another thread', [createReply('EDIT_TRANSACTION', coffee)], []],
])('the first message of a thread lists %s', (_, replies, processedTransactions) => {
  const { messages, threadMessages } = replies.reduce(caching, openThread)
  expect(threadMessages[0]?.messages).toHaveLength(1 + replies.length)
  // Arrays must match in length, so a duplicate transaction fails the test, while unlisted fields
  // such as `lastMessageAt` are ignored.
  expect(messages[0]?.messages).toMatchObject([
    { _id: 'head', threadMessageCount: 1 + replies.length, processedTransactions },
  ])
})

// `toBe` compares identity, so the reducer must return the same state object, without storing a
// thread for 'gone'.
test('ignores a reply to a message that is not in the chat', () => {
  const stray = { accountProfileId: 'p', messageId: 'gone', message: [createSampleMessage('m')] }
  expect(caching(openThread, sendThreadMessageFreeProfile(stray))).toBe(openThread)
})
