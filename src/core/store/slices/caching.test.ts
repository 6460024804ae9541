import type { Transaction } from '@/core/types/transaction'
import { sampleMessage, sampleTransaction } from '@/test/samples'
import caching, { sendMessageFreeProfile, sendThreadMessageFreeProfile } from './caching'

const coffee = sampleTransaction('t')
const dearCoffee = sampleTransaction('t', { amount: 4 })

const reply = (type: 'ADD_INCOME' | 'EDIT_TRANSACTION', transaction: Transaction) =>
  sendThreadMessageFreeProfile({
    accountProfileId: 'p',
    messageId: 'head',
    message: [{ ...sampleMessage(type), type, payload: { newValue: [transaction] } }],
  })

const opened = [
  sendMessageFreeProfile({ accountProfileId: 'p', message: [sampleMessage('head')] }),
  sendThreadMessageFreeProfile({
    accountProfileId: 'p',
    messageId: 'head',
    message: [sampleMessage('head')],
  }),
].reduce(caching, caching(undefined, { type: '' }))

test.each([
  ['an added transaction', [reply('ADD_INCOME', coffee)], [coffee]],
  [
    'the same one added twice',
    [reply('ADD_INCOME', coffee), reply('ADD_INCOME', coffee)],
    [coffee],
  ],
  [
    'an edited one in its place',
    [reply('ADD_INCOME', coffee), reply('EDIT_TRANSACTION', dearCoffee)],
    [dearCoffee],
  ],
  ['no edit of one it never recorded', [reply('EDIT_TRANSACTION', coffee)], []],
])('the head of a thread lists %s', (_, replies, processedTransactions) => {
  const { messages, threadMessages } = replies.reduce(caching, opened)
  expect(threadMessages[0]?.messages).toHaveLength(1 + replies.length)
  expect(messages[0]?.messages).toMatchObject([
    { _id: 'head', threadMessageCount: 1 + replies.length, processedTransactions },
  ])
})

test('a reply to a message that is not in the chat changes nothing', () => {
  const stray = { accountProfileId: 'p', messageId: 'gone', message: [sampleMessage('m')] }
  expect(caching(opened, sendThreadMessageFreeProfile(stray))).toBe(opened)
})
