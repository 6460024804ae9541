import type { ChatMessage } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import slice, { sendMessageFreeProfile, sendThreadMessageFreeProfile } from './caching'

const message = (_id: string, change: Partial<ChatMessage> = {}): ChatMessage => ({
  _id,
  text: _id,
  createdAt: 0,
  user: { _id: 1, name: '', avatar: '' },
  ...change,
})

const coffee = { _id: 't', amount: 3, category: 'play' } as Transaction
const dearCoffee: Transaction = { ...coffee, amount: 4 }

const reply = (type: ChatMessage['type'], transaction: Transaction) =>
  sendThreadMessageFreeProfile({
    accountProfileId: 'p',
    messageId: 'head',
    message: [message(`${type}`, { type, payload: { newValue: [transaction] } })],
  })

const opened = [
  sendMessageFreeProfile({ accountProfileId: 'p', message: [message('head')] }),
  sendThreadMessageFreeProfile({
    accountProfileId: 'p',
    messageId: 'head',
    message: [message('head')],
  }),
].reduce(slice.reducer, slice.getInitialState())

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
  const { messages, threadMessages } = replies.reduce(slice.reducer, opened)
  expect(threadMessages[0]?.messages).toHaveLength(1 + replies.length)
  expect(messages[0]?.messages).toMatchObject([
    { _id: 'head', threadMessageCount: 1 + replies.length, processedTransactions },
  ])
})

test('a reply to a message that is not in the chat changes nothing', () => {
  const stray = { accountProfileId: 'p', messageId: 'gone', message: [message('m')] }
  expect(slice.reducer(opened, sendThreadMessageFreeProfile(stray))).toBe(opened)
})
