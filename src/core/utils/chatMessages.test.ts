import type { ChatMessage, MessageOf } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import { sampleMessage, sampleTransaction } from '@/test/samples'
import { formattedMessagesDeleted, formattedMessagesEdited } from './chatMessages'

const gone = { isDisabled: true, isDeleted: true }

const list = (...transactions: Transaction[]): ChatMessage => ({
  ...sampleMessage('list'),
  type: 'LIST_EXPENSE',
  payload: {
    transactionTitle: 'chat.expenseHistory',
    transactionType: 'EXPENSE',
    transactionGroups: { transactions, totalExpense: 2 },
  },
})
const shown = (...newValue: Transaction[]): ChatMessage => ({
  ...sampleMessage('shown'),
  type: 'EDIT_TRANSACTION',
  payload: { newValue, transactionId: 'a' },
})
const warning = (payload: MessageOf<'LOW_BUDGET_WARNING'>['payload']): ChatMessage => ({
  ...sampleMessage('warning'),
  type: 'LOW_BUDGET_WARNING',
  payload,
})

it('greys a deleted transaction out on every card that shows it', () => {
  const texts: ChatMessage = JSON.parse('{"_id":"texts","payload":{"newValue":["a",null]}}')
  const before = [
    list(sampleTransaction('a'), sampleTransaction('b')),
    shown(sampleTransaction('a')),
    texts,
  ]
  const copy = structuredClone(before)
  expect(formattedMessagesDeleted(before, { _id: 'a' })).toEqual([
    list(sampleTransaction('a', gone), sampleTransaction('b')),
    shown(sampleTransaction('a', gone)),
    texts,
  ])
  expect(before).toEqual(copy)
})

it('locks the cards of an edited transaction', () => {
  const other = warning({ transactionId: 'b' })
  expect(
    formattedMessagesEdited({
      messages: [
        list(sampleTransaction('a')),
        shown(sampleTransaction('a')),
        warning({ transactionId: 'a' }),
        other,
      ],
      transactionId: 'a',
    }),
  ).toEqual([
    list(sampleTransaction('a', gone)),
    shown(sampleTransaction('a', { isDisabled: true })),
    warning({ disableAction: true }),
    other,
  ])
})

it('leaves an entry alone that an earlier edit has disabled', () => {
  const before = [list(sampleTransaction('a', { isDisabled: true })), sampleMessage('plain')]
  expect(formattedMessagesEdited({ messages: before, transactionId: 'a' })).toEqual(before)
})
