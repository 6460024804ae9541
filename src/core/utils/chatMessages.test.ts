import { MESSAGE_TYPE } from '@/core/constants/messageTypes'
import TranslateService from '@/core/translation/TranslateService'
import type { ChatMessage, MessageOf } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import { sampleMessage, sampleTransaction } from '@/test/samples'
import {
  compareMessages,
  formatDeactivateProfileMessage,
  formattedMessagesDeleted,
  formattedMessagesEdited,
  getDifferenceMessages,
  getMessageByType,
  overrideMessageType,
} from './chatMessages'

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

it('takes changed messages from the fresh list and finds the new ones', () => {
  const changed = { ...sampleMessage('2'), text: 'changed' }
  const current = [sampleMessage('1'), sampleMessage('2')]
  const fresh = [sampleMessage('3'), changed, sampleMessage('1')]
  const merged = compareMessages(current, fresh)
  expect(merged).toEqual([sampleMessage('1'), changed])
  expect(merged[0]).toBe(current[0])
  expect(getDifferenceMessages(fresh, merged)).toEqual([sampleMessage('3')])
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
