import TranslateService from '@/core/translation/TranslateService'
import type { Transaction } from '@/core/types/transaction'
import type { ChatRecord, ChatRecordContent } from '@/data/chat/chatRecord'
import { sampleTransaction } from '@/test/samples'
import { writerOf } from './chatUsers'
import { formatTrackingMessages } from './formatTrackingMessages'

/** What the chat of An holds, and how her device reads it. */
const read = (
  content: ChatRecordContent,
  record: ChatRecord = {},
  profileType: 'FAMILY' | 'GROUP' = 'FAMILY',
) =>
  formatTrackingMessages(
    {
      _id: 'record',
      userId: 'an',
      senderId: 'an',
      receiverId: 'an',
      senderProfileName: 'An',
      chatType: 'CHATBOT_TO_ACC_PROFILE_MEMBER',
      payload: [content],
      ...record,
    },
    (chatType) => writerOf(chatType, { _id: 'an', profile: { name: 'An' } }),
    { profileType },
  )

const BINH: ChatRecord = { senderId: 'binh', senderProfileName: 'Binh' }

const coffee = sampleTransaction('coffee')

const change = (payloadType: string, changes: Partial<Transaction> = {}) =>
  ({
    payloadType,
    texts: ['', '{"_id":"coffee"}'],
    previousTransaction: coffee,
    editedTransaction: { ...coffee, ...changes },
  }) as ChatRecordContent

test('words of one’s own stand on one’s own side', () => {
  const chatType = 'ACC_PROFILE_MEMBER_TO_CHATBOT'
  expect(read({ payloadType: 'TEXT', texts: ['coffee 30k'] }, { chatType })).toMatchObject({
    type: 'TEXT',
    text: 'coffee 30k',
    threadSummary: 'coffee 30k',
    user: { _id: 1, name: 'An' },
    isUnRead: true,
  })
})

test.each([
  ['a new expense', change('ADD_TRANSACTION'), 'expenseAdded', 'hasCreatedTransaction'],
  [
    'a new income',
    change('ADD_TRANSACTION', { type: 'INCOME' }),
    'incomeAdded',
    'hasCreatedTransaction',
  ],
  [
    'money sent',
    change('ADD_TRANSACTION', { type: 'SEND_MONEY' }),
    'addSendMoneySuccess',
    'hasGroupSendMoney',
  ],
])('%s is announced by the text', (_, content, own, ofOthers) => {
  const card = { type: 'ADD_INCOME', payload: { chatLabel: '', oldValue: [] } }
  expect(read(content)).toMatchObject({ ...card, text: `messagesReply.${own}` })
  expect(read(content, BINH)).toMatchObject({ ...card, text: `messagesReply.${ofOthers}` })
})

test.each([
  ['EDIT_TRANSACTION', {}, 'EDIT_TRANSACTION', 'editedTransaction', 'hasEditedTransaction'],
  [
    'EDIT_TRANSACTION',
    { type: 'INCOME' },
    'EDIT_TRANSACTION',
    'updatedIncomeType',
    'updatedIncomeType',
  ],
  [
    'EDIT_TRANSACTION',
    { type: 'INCOME', currency: 'USD' },
    'EDIT_TRANSACTION',
    'editedTransactionCurrency',
    'hasEditedTransaction',
  ],
  ['EDIT_TRANSACTION_TAGS', {}, 'EDIT_TRANSACTION', 'addedTagsSuccess', 'hasEditedTransaction'],
  ['EDIT_TRANSACTION_AMOUNT', {}, 'ADD_INCOME', 'editedTransactionAmount', 'hasEditedTransaction'],
  ['REMOVE_TRANSACTION', {}, 'ADD_INCOME', 'deletedTransaction', 'hasDeletedTransaction'],
] as const)('%s with %p has a card with a headline', (kind, changes, type, own, ofOthers) => {
  const content = change(kind, changes)
  expect(read(content)).toMatchObject({
    type,
    text: '',
    payload: {
      chatLabel: `messagesReply.${own}`,
      transactionId: 'coffee',
      newValue: [{ ...coffee, ...changes }],
      oldValue: [coffee],
    },
  })
  expect(read(content, BINH).payload).toMatchObject({ chatLabel: `messagesReply.${ofOthers}` })
})

test('who acted is "you" for oneself, and named for the others', () => {
  const invitation = { payloadType: 'ADD_ACCOUNT_PROFILE_PARTNER' }
  expect(read(invitation).payload).toMatchObject({ sender: 'profileSharing.you' })
  expect(read(invitation, BINH)).toMatchObject({
    senderInfo: { senderProfileName: 'Binh' },
    payload: { sender: 'Binh' },
  })
  expect(read({ payloadType: 'LEAVE_PROFILE_PARTNER' }).payload).toMatchObject({ sender: 'An' })
})

test('jars whose text is damaged leave the rest of the card', () => {
  const jars = { payloadType: 'CHANGE_BUDGET_AMOUNT', previousInfo: '[{"_id"', editedInfo: '[{}]' }
  expect(read(jars)).toMatchObject({
    type: 'CHANGE_JAR_BUDGET_MANAGEMENT_FAMILY_PROFILE',
    payload: { oldValue: null, newValue: [{}] },
  })
})

test('a bill without its details is read from the words that asked for it', () => {
  const bill = { payloadType: 'SELECT_MEMBERS_SPLIT_BILL', texts: ['Hotel 200k'], amount: 200_000 }
  expect(read(bill).payload).toMatchObject({
    transactionParams: { amount: 200_000, description: 'Hotel' },
    transactionMembers: [],
  })
})

test('a group is told that it has no incomes', () => {
  const tutorial = { payloadType: 'TUTORIAL_ADD_INCOME' }
  expect(read(tutorial, {}, 'GROUP').text).toBe('messagesReply.addIncomeWarning')
  expect(read(tutorial).type).toBe('TUTORIAL_ADD_INCOME')
})

test('a notice of an unknown kind is a text with its date written out', () => {
  TranslateService.apply('en')
  const time = new Date(2026, 2, 5, 12).getTime()
  const notice = (text: string) => read({ payloadType: 'NEWER_THAN_THIS_APP', texts: [text] })
  expect(notice(`Gone on {{date=${time}}}, {{name}}`)).toMatchObject({
    type: 'MISC',
    text: 'Gone on 03/05/2026, {{name}}',
  })
  for (const text of ['no braces', '{{x}} = 5', 'a = {{b=c}}', '}} = {{']) {
    expect(notice(text).text).toBe(text)
  }
})
