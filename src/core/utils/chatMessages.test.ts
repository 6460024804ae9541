import { MESSAGE_TYPE } from '@/core/constants/messageTypes'
import TranslateService from '@/core/translation/TranslateService'
import type { ChatMessage, ChatPayload } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import {
  compareMessages,
  formatDeactivateProfileMessage,
  formattedMessagesDeleted,
  formattedMessagesEdited,
  getDifferenceMessages,
  getMessageByType,
  overrideMessageType,
} from './chatMessages'

function message(id: string, payload?: ChatPayload): ChatMessage {
  return { _id: id, text: '', createdAt: 1, user: { _id: 2, name: '', avatar: '' }, payload }
}

function transaction(id: string, marks: Partial<Transaction> = {}): Transaction {
  return {
    _id: id,
    amount: 1,
    currency: 'USD',
    description: '',
    date: 1,
    category: 'play',
    tags: [],
    type: 'EXPENSE',
    accountProfileId: '1',
    ...marks,
  }
}

const gone = { isDisabled: true, isDeleted: true }

const list = (...transactions: Transaction[]) =>
  message('list', { transactionGroups: { transactions, totalExpense: 2 } })
const shown = (...newValue: Transaction[]) => message('shown', { newValue, transactionId: 'a' })

it('greys a deleted transaction out on every card that shows it', () => {
  const texts = message('texts', { newValue: ['a', null] })
  const before = [list(transaction('a'), transaction('b')), shown(transaction('a')), texts]
  const copy = structuredClone(before)
  expect(formattedMessagesDeleted(before, { _id: 'a' })).toEqual([
    list(transaction('a', gone), transaction('b')),
    shown(transaction('a', gone)),
    texts,
  ])
  expect(before).toEqual(copy)
})

it('locks the cards of an edited transaction', () => {
  const question = message('question', { transactionId: 'a', amount: 5 })
  const other = message('other', { transactionId: 'b' })
  expect(
    formattedMessagesEdited({
      messages: [list(transaction('a')), shown(transaction('a')), question, other],
      transactionId: 'a',
    }),
  ).toEqual([
    list(transaction('a', gone)),
    shown(transaction('a', { isDisabled: true })),
    message('question', { disableAction: true }),
    other,
  ])
})

it('leaves an entry alone that an earlier edit has disabled', () => {
  const before = [list(transaction('a', { isDisabled: true })), message('plain')]
  expect(formattedMessagesEdited({ messages: before, transactionId: 'a' })).toEqual(before)
})

it('takes changed messages from the fresh list and finds the new ones', () => {
  const current = [message('1'), message('2', { amount: 1 })]
  const fresh = [message('3'), message('2', { amount: 2 }), message('1')]
  const merged = compareMessages(current, fresh)
  expect(merged).toEqual([message('1'), message('2', { amount: 2 })])
  expect(merged[0]).toBe(current[0])
  expect(getDifferenceMessages(fresh, merged)).toEqual([message('3')])
})

it.each([
  ['ADD_TRANSACTION', 'SEND_MONEY', 'addSendMoneySuccess', 'hasGroupSendMoney'],
  ['ADD_TRANSACTION', '', 'incomeAdded', 'hasCreatedTransaction'],
  ['EDIT_TRANSACTION', 'EXPENSE', 'updatedExpenseType', 'updatedExpenseType'],
  ['EDIT_TRANSACTION', '', 'updatedIncomeType', 'hasEditedTransaction'],
  ['EDIT_TRANSACTION_AMOUNT', '', 'editedTransactionAmount', 'hasEditedTransaction'],
  ['REMOVE_TRANSACTION', '', 'deletedTransaction', 'hasDeletedTransaction'],
])('answers %s (%s) to the user with %s, to others with %s', (type, kind, self, other) => {
  expect(getMessageByType(type, { senderId: 'a', receiverId: 'a' }, kind)).toBe(
    `messagesReply.${self}`,
  )
  expect(getMessageByType(type, { senderId: 'a', receiverId: 'b' }, kind)).toBe(
    `messagesReply.${other}`,
  )
})

it.each([
  [MESSAGE_TYPE.ADD_EXPENSE, MESSAGE_TYPE.ADD_EXPENSE, MESSAGE_TYPE.SELECT_MEMBERS_SPLIT_BILL],
  [MESSAGE_TYPE.REPORT_INCOME, MESSAGE_TYPE.REPORT_TRANSACTIONS, MESSAGE_TYPE.REPORT_TRANSACTIONS],
  [
    MESSAGE_TYPE.REPORT_TRANSACTIONS,
    MESSAGE_TYPE.REPORT_TRANSACTIONS,
    MESSAGE_TYPE.REPORT_TRANSACTION_SELECT_TYPE,
  ],
  [MESSAGE_TYPE.UPDATE_INCOME, MESSAGE_TYPE.UPDATE, MESSAGE_TYPE.UPDATE],
  [MESSAGE_TYPE.HELP, MESSAGE_TYPE.HELP, MESSAGE_TYPE.HELP],
])('handles %s as %s, in a group as %s', (intent, alone, inGroup) => {
  expect(overrideMessageType(intent, false)).toBe(alone)
  expect(overrideMessageType(intent, true)).toBe(inGroup)
})

it('fills the date of a notice in and leaves other braces alone', () => {
  TranslateService.apply('en')
  const time = new Date(2026, 2, 5, 12).getTime()
  expect(formatDeactivateProfileMessage(`Gone on {{date=${time}}}, {{name}}`)).toBe(
    'Gone on 03/05/2026, {{name}}',
  )
  for (const text of ['no braces', '{{x}} = 5', 'a = {{b=c}}', '}} = {{']) {
    expect(formatDeactivateProfileMessage(text)).toBe(text)
  }
})
