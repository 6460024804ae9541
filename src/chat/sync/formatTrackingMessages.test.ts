/*
 * Checks the conversion of server records to chat messages from end to end, through
 * formatTrackingMessages. The helper convert supplies a complete record in An's chat, and the
 * tests override just the parts they are about. Expected headlines are translation keys such as
 * "messagesReply.expenseAdded", so they do not depend on the wording of a language. Most
 * expectations use toMatchObject, which ignores fields that are not listed.
 */
import TranslateService from '@/core/translation/TranslateService'
import type { Transaction } from '@/core/types/transaction'
import type { ChatRecord, ChatRecordContent } from '@/data/chat/chatRecord'
import { createSampleTransaction } from '@/test/samples'
import { getMessageAuthor } from './chatUsers'
import { formatTrackingMessages } from './formatTrackingMessages'

/** Converts a record in An's chat as her device does. */
const convert = (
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
    (chatType) => getMessageAuthor(chatType, { _id: 'an', profile: { name: 'An' } }),
    { profileType },
  )

/**
 * Spread over the defaults in convert, this changes the sender while the chat still belongs to An.
 * It is how the tests switch from the user's own action to another member's.
 */
const BINH: ChatRecord = { senderId: 'binh', senderProfileName: 'Binh' }

/**
 * Shared by the tests below, so createEdit copies it instead of changing it.
 */
const coffee = createSampleTransaction('coffee')

/**
 * The changes apply to the edited transaction alone; without any, both states are equal. The
 * second text is the JSON from which the card takes its transactionId.
 */
const createEdit = (payloadType: string, changes: Partial<Transaction> = {}) =>
  ({
    payloadType,
    texts: ['', '{"_id":"coffee"}'],
    previousTransaction: coffee,
    editedTransaction: { ...coffee, ...changes },
  }) as ChatRecordContent

// The chat type is overridden because the default in convert marks a message of the assistant,
// whose author would not be An.
test('converts a user’s own text to a message of that user', () => {
  const chatType = 'ACC_PROFILE_MEMBER_TO_CHATBOT'
  expect(convert({ payloadType: 'TEXT', texts: ['coffee 30k'] }, { chatType })).toMatchObject({
    type: 'TEXT',
    text: 'coffee 30k',
    threadSummary: 'coffee 30k',
    user: { _id: 1, name: 'An' },
    isUnRead: true,
  })
})

// The last two columns are the keys for An's own action and for the same action by Binh.
test.each([
  ['a new expense', createEdit('ADD_TRANSACTION'), 'expenseAdded', 'hasCreatedTransaction'],
  [
    'a new income',
    createEdit('ADD_TRANSACTION', { type: 'INCOME' }),
    'incomeAdded',
    'hasCreatedTransaction',
  ],
  [
    'money sent',
    createEdit('ADD_TRANSACTION', { type: 'SEND_MONEY' }),
    'addSendMoneySuccess',
    'hasGroupSendMoney',
  ],
])('announces %s in the text', (_, content, ownText, othersText) => {
  // The card type is ADD_INCOME even for an expense or money sent. The label is empty because the
  // announcement is in the text.
  const card = { type: 'ADD_INCOME', payload: { chatLabel: '', oldValue: [] } }
  expect(convert(content)).toMatchObject({ ...card, text: `messagesReply.${ownText}` })
  expect(convert(content, BINH)).toMatchObject({ ...card, text: `messagesReply.${othersText}` })
})

// The columns are the record type, the changes, the card type, and the headlines for An and for
// Binh. The row that changes both type and currency shows that the currency decides the headline.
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
] as const)(
  'converts %s with %p to a card with a headline',
  (kind, changes, type, ownText, othersText) => {
    const content = createEdit(kind, changes)
    // For edits the headline is in chatLabel, so the text has to be empty.
    expect(convert(content)).toMatchObject({
      type,
      text: '',
      payload: {
        chatLabel: `messagesReply.${ownText}`,
        transactionId: 'coffee',
        newValue: [{ ...coffee, ...changes }],
        oldValue: [coffee],
      },
    })
    // The same record sent by Binh differs in its headline, which names what changed in fewer
    // cases.
    expect(convert(content, BINH).payload).toMatchObject({
      chatLabel: `messagesReply.${othersText}`,
    })
  },
)

test('calls the sender "you" for the user’s own action, and by name for other members', () => {
  const invitation = { payloadType: 'ADD_ACCOUNT_PROFILE_PARTNER' }
  // Invitations take the name from senderInfo, which holds a key for "you" when the sender is the
  // user.
  expect(convert(invitation).payload).toMatchObject({ sender: 'profileSharing.you' })
  expect(convert(invitation, BINH)).toMatchObject({
    senderInfo: { senderProfileName: 'Binh' },
    payload: { sender: 'Binh' },
  })
  // Notices about members read the name from the record instead, so An's own departure shows "An"
  // and not "you".
  expect(convert({ payloadType: 'LEAVE_PROFILE_PARTNER' }).payload).toMatchObject({ sender: 'An' })
})

test('ignores only the damaged JSON in the record of a card', () => {
  // The first value breaks off in the middle of an object and becomes null. The second is valid
  // and must survive.
  const jars = { payloadType: 'CHANGE_BUDGET_AMOUNT', previousInfo: '[{"_id"', editedInfo: '[{}]' }
  expect(convert(jars)).toMatchObject({
    type: 'CHANGE_JAR_BUDGET_MANAGEMENT_FAMILY_PROFILE',
    payload: { oldValue: null, newValue: [{}] },
  })
})

test('takes the description of a bill from its text when the details are missing', () => {
  // There is no second text, so the details are null and the fallback applies: the amount comes
  // from its own field, and "Hotel 200k" is reduced to "Hotel". Missing members become an empty
  // list.
  const bill = { payloadType: 'SELECT_MEMBERS_SPLIT_BILL', texts: ['Hotel 200k'], amount: 200_000 }
  expect(convert(bill).payload).toMatchObject({
    transactionParams: { amount: 200_000, description: 'Hotel' },
    transactionMembers: [],
  })
})

// The same record is converted for a group and for the default family profile, so the profile type
// alone makes the difference.
test('tells a group that it cannot record income', () => {
  const tutorial = { payloadType: 'TUTORIAL_ADD_INCOME' }
  expect(convert(tutorial, {}, 'GROUP').text).toBe('messagesReply.addIncomeWarning')
  expect(convert(tutorial).type).toBe('TUTORIAL_ADD_INCOME')
})

test('shows a notice of an unknown type as text with a formatted date', () => {
  TranslateService.apply('en')
  // Months count from 0, so 2 is March, and the expected date is 03/05/2026.
  const time = new Date(2026, 2, 5, 12).getTime()
  const notice = (text: string) => convert({ payloadType: 'NEWER_THAN_THIS_APP', texts: [text] })
  // The second pair of braces holds no "=" and digits, so it must stay as it is.
  expect(notice(`Gone on {{date=${time}}}, {{name}}`)).toMatchObject({
    type: 'MISC',
    text: 'Gone on 03/05/2026, {{name}}',
  })
  // None of these has digits after an "=" inside double braces, so the text must come back
  // unchanged.
  for (const text of ['no braces', '{{x}} = 5', 'a = {{b=c}}', '}} = {{']) {
    expect(notice(text).text).toBe(text)
  }
})
