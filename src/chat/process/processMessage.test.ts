/*
 * Runs whole messages through `processMessage` and compares the sequence of visible effects with
 * an expected list. The helper `process` builds a context whose text analysis and period lookup
 * are real, while recording, replies and small talk are fakes that push strings into one shared
 * list. Because they share that list, the tests can check the order of records, replies and
 * conversation endings as well as their content. The cases start with a personal profile on the
 * server and go on to local ledgers, groups, the global chat and former members, each set up by
 * overriding fields of the context.
 */
import type { ChatAnalyzer, ReplyRequest } from '@/chat/act/ChatAnalyzer'
import { getPeriodByMessageType } from '@/chat/act/periods'
import { commonParams } from '@/chat/reply/messageResponse'
import { MessageAnalyzer } from '@/chat/understand/MessageAnalyzer'
import { completeStep, createConversation } from '@/core/store/conversations'
import type { ChatMessage, Conversation, MessageOf } from '@/core/types/chat'
import type { CardMessageParams } from '@/core/types/chatPayloads'
import { createSampleMessage, createSampleTransaction } from '@/test/samples'
import type { ProcessingContext } from './ProcessingContext'
import { processMessage } from './processMessage'

// `process` advances these timers itself, so a pause before a reply, such as the second in
// `answerPart`, costs the tests no real time.
jest.useFakeTimers()

/** The requests to which the fake assistant has no reply. To all others, it replies with the request itself. */
const UNANSWERED = ['MISC', 'CANCEL', 'SHOW_LIMIT', 'SET_SUBSCRIPTION', 'CHANGE_JAR']

const expenses: Pick<MessageOf<'LIST_EXPENSE'>, 'type' | 'payload'> = {
  type: 'LIST_EXPENSE',
  payload: {
    transactionTitle: 'chat.expenseHistory',
    transactionType: 'EXPENSE',
    transactionGroups: { transactions: [] },
  },
}

/**
 * Chi is in both `members` and `others`. An is in `members` alone, which makes An the user, who
 * cannot be a recipient.
 */
const CHI = { userId: 'chi', userProfileName: 'Lê Chi' }

/**
 * Neither field belongs to `ProcessingContext` itself: `conversation` goes into `turn`, and
 * `params` into the payload of the message, as if a card had sent it. Whatever else a test passes
 * replaces a default of the context.
 */
interface Context extends Partial<ProcessingContext> {
  conversation?: Conversation | null
  params?: CardMessageParams
}

/** Processes a message and returns what happens, in the order in which the user sees it. */
async function process(text: string, { conversation = null, params, ...context }: Context = {}) {
  const events: string[] = []
  // Holds the last value set, not a history. A test can tell whether the indicator was left on,
  // but not whether it was on in between.
  let isTyping = false
  const isGroup = context.isGroup ?? false
  const assistant: ChatAnalyzer = {
    // The analysis is not faked, so the expected events also depend on how the wording is
    // understood. The language stays 'en' for the Vietnamese texts too.
    analyzer: (message) => MessageAnalyzer.getAction(message.text, 'en', isGroup),
    getPeriodByMessageType,
    async transactionAnalyzer(part, type) {
      // Pushed when recording starts, so its place in the list shows whether a payment was
      // recorded before or after a reply was posted.
      events.push(`records ${part}`)
      return createSampleTransaction(part, { type })
    },
    async getSystemMessage({ type, transaction, transactionParams, recipientId }: ReplyRequest) {
      // An empty list means that the assistant has no answer. `answerPart` turns this into
      // `nothing`, which lets the tests reach the fallback reply.
      if (UNANSWERED.includes(type)) return []
      if (type === 'LIST_EXPENSE_SELECT_PERIOD')
        return [{ ...commonParams(), text: 'list', ...expenses }]
      // Shows what the request carried: the transaction's id or else the amount, then the
      // recipient. 'SEND_MONEY', 20000 and 'chi' become "SEND_MONEY 20000 chi". `join` writes
      // undefined values as empty strings, so `trim` is needed to turn "HELP" and two spaces into
      // "HELP".
      const details = [transaction?._id ?? transactionParams?.amount, recipientId]
      return [{ ...commonParams(), text: [type, ...details].join(' ').trim() }]
    },
  }
  // Not awaited here. The promise may depend on a fake timer, which moves only when
  // `runAllTimersAsync` is called below, so awaiting it at this point could block forever.
  const processing = processMessage(
    { ...createSampleMessage('m'), text, payload: { params } } as ChatMessage,
    {
      turn: { chatHistoryId: 'thread', messageId: 'm', sentAt: 0, conversation },
      ...{ isGroup, isGlobal: false, isOnServer: true, isUserNotInProfile: false, currency: 'VND' },
      members: [CHI, { userId: 'an', userProfileName: 'An' }],
      others: [CHI],
      assistant,
      correctPayment: async () => 'nothing',
      setTyping: (isOn) => {
        isTyping = isOn
      },
      postMessages: (messages) => events.push(...messages.map((message) => message.text)),
      // Tells the two default replies apart: the general one is logged as 'chats', any other as an
      // acknowledgement. A general reply that goes through `postMessages` instead appears as
      // 'messagesReply.miscReply', so the expected lists also show which way a reply took.
      async replyToSmallTalk([defaultReply]) {
        events.push(defaultReply?.text === 'messagesReply.miscReply' ? 'chats' : 'acknowledges it')
      },
      endConversation: () => events.push('ends the conversation'),
      getDeactivatedMessage: () => [{ ...commonParams(), text: 'no longer a member' }],
      // This and the next callbacks leave no event, so the tests say nothing about whether or when
      // they are called.
      addPaymentsToOutbox: () => {},
      onRecorded: () => {},
      loadReplies: () => {},
      ...context,
    },
  )
  await jest.runAllTimersAsync()
  await processing
  return { events, isTyping }
}

const getEvents = async (...args: Parameters<typeof process>) => (await process(...args)).events

// The order of events can differ from the order of the text: "help; coffee 30k" records first and
// then helps, and an amount that is too large is reported before the valid payment is recorded. A
// date at the end counts for the payments before it, so "meat 120k, rice 15k yesterday" gives two
// records of yesterday. Small talk is dropped beside a payment.
test.each([
  ['coffee 30k;', ['records coffee 30k']],
  ['coffee 30k;; lunch 50k', ['records coffee 30k', 'records lunch 50k']],
  ['coffee 30k; help', ['records coffee 30k', 'HELP']],
  ['mua nhà 9999 tỷ', ['messagesReply.invalidAmount']],
  ['coffee 30k; mua nhà 9999 tỷ', ['messagesReply.invalidAmount', 'records coffee 30k']],
  ['help; coffee 30k', ['records coffee 30k', 'HELP']],
  ['coffee 30k; hello there', ['records coffee 30k']],
  ['hello there; how are you', ['chats']],
  ['meat 120k, rice 15k yesterday', ['records meat 120k yesterday', 'records rice 15k yesterday']],
  ['cancel', ['acknowledges it']],
  ['never mind', ['acknowledges it']],
  ['thôi khỏi', ['acknowledges it']],
  ['last-week', ['REPORT_TRANSACTION_SELECT_PERIOD']],
  ['Accept', []],
  ['Change category', ['UPDATE']],
  ['No, this is an income', ['UPDATE']],
  ['Change jar budgeting', ['messagesReply.miscReply']],
  ['show limit', ['messagesReply.miscReply']],
  ['remind me; hello there', ['messagesReply.miscReply']],
  ['help; show limit', ['HELP']],
  ['coffee 30k; show limit', ['records coffee 30k']],
])('handles "%s" with %p', async (text, expected) => {
  // Endings of the conversation are filtered out because this table is about records and replies.
  // Later tests compare them too.
  const events = await getEvents(text)
  expect(events.filter((event) => event !== 'ends the conversation')).toEqual(expected)
})

// After a question for a period, a bare year or quarter must not be recorded as an amount. With a
// word like "coffee" beside it, the same 2025 is a payment again and ends the question.
test.each([
  ['2025', ['messagesReply.miscReply']],
  ['năm 2025 nhé', ['messagesReply.miscReply']],
  ['quý 4', ['messagesReply.miscReply']],
  ['Q4 2025', ['messagesReply.miscReply']],
  ['coffee 2025', ['records coffee 2025', 'ends the conversation']],
])('handles "%s" after the question for a period with %p', async (text, expected) => {
  const conversation = createConversation('REPORT_TRANSACTIONS', 'thread')
  expect(await getEvents(text, { conversation })).toEqual(expected)
})

// A payment on the server leaves the indicator on, because its card is still to come from there. A
// button label gets no reply, and the assistant answers "help" itself, so both leave it off.
test('shows the typing indicator only while a reply from the server is missing', async () => {
  expect(await process('coffee 30k')).toMatchObject({ isTyping: true })
  expect(await process('Accept')).toMatchObject({ isTyping: false })
  expect(await process('help')).toMatchObject({ isTyping: false })
})

test.each([
  ['UPDATE', 'bus 2.10'],
  ['DELETE', 'taxi 18'],
  ['LIST', 'coffee today 4'],
  ['REPORT_TRANSACTIONS', 'bánh mì 20k'],
])('records a payment and ends the open question of %s', async (name, text) => {
  const conversation = createConversation(name, 'thread')
  const end = 'ends the conversation'
  expect(await getEvents(text, { conversation })).toEqual([`records ${text}`, end])
  // A group ends the question before the card is posted, whereas a personal profile records first.
  // The card is matched by its type alone because the amount differs from row to row.
  const [first, card] = await getEvents(text, { conversation, isGroup: true })
  expect([first, card]).toEqual([end, expect.stringContaining('SELECT_MEMBERS_SPLIT_BILL')])
})

// With `nothing` the message is processed further, as an update or a new payment. With `answered`
// processing stops, and the list stays empty because the fake `correctPayment` posts no message.
// `as const` keeps the results as literals, so that they fit `ProcessingResult`.
test.each([
  ['no, 3.40', 'nothing', ['UPDATE']],
  ['no, 3.40', 'answered', []],
  // This corrects the price of a bus. After another payment, it is a new one.
  ['no, bus 2', 'nothing', ['records no, bus 2', 'ends the conversation']],
  ['no, bus 2', 'answered', []],
  ['lunch was 45 not 54', 'nothing', ['UPDATE']],
] as const)('handles the correction "%s" with the result %s', async (text, result, expected) => {
  expect(await getEvents(text, { correctPayment: async () => result })).toEqual(expected)
})

test('does not reply to texts that a card has sent and handled', async () => {
  // Without this flag the first two texts would be answered with UPDATE, as in the first table.
  const params = { isDoneByCard: true }
  for (const text of ['Change category', 'No, this is an income', 'Cancel']) {
    expect(await getEvents(text, { params })).toEqual([])
  }
})

// Both payments are recorded and the conversation is ended before the first card appears. A server
// ledger yields no such ADD_EXPENSE or ADD_INCOME events.
test('adds a card for each payment in a local ledger, in the order of the text', async () => {
  expect(await process('coffee 30k; salary 5tr', { isOnServer: false })).toEqual({
    events: [
      ...['records coffee 30k', 'records salary 5tr', 'ends the conversation'],
      ...['ADD_EXPENSE coffee 30k', 'ADD_INCOME salary 5tr'],
    ],
    isTyping: false,
  })
})

test('leaves lists of a server ledger to the server', async () => {
  const conversation = createConversation('LIST_EXPENSE', 'thread')
  // The assistant does have a list here, but it must not be posted, or the user would see it twice
  // once the server's own arrives. The indicator stays on until then.
  expect(await process('last-week', { conversation })).toEqual({ events: [], isTyping: true })
  expect(await getEvents('last-week', { conversation, isOnServer: false })).toEqual(['list'])
})

describe('in a group', () => {
  const isGroup = true
  const askingForAmount = createConversation('SEND_MONEY', 'thread')
  // With the recipient chosen, the transfer no longer waits for an answer, so the next amount is a
  // new bill. The `&&` passes on an empty result of `createConversation` instead of completing a
  // step of it.
  const askingForRecipient =
    askingForAmount && completeStep(askingForAmount, 'SELECT_RECIPIENT_SEND_MONEY')
  const tutorial = createConversation('TUTORIAL_ADD_EXPENSE', 'thread')

  // Short amounts count as thousands: "dinner 300; taxi 50k, tea 5" is 300,000 + 50,000 + 5,000 =
  // 355,000. Amounts in brackets that make up a total are not added again, so the food stays at
  // 250,000. An open transfer changes the meaning of a text: "dinner 300k" becomes its amount, and
  // "add expense" is taken for an answer that lacks one. Bình is not a member, so that transfer
  // carries no recipient.
  test.each([
    ['shares a bill', 'dinner 300k', null, ['SELECT_MEMBERS_SPLIT_BILL 300000']],
    [
      'joins all payments into one bill',
      'dinner 300; taxi 50k, tea 5',
      null,
      ['SELECT_MEMBERS_SPLIT_BILL 355000'],
    ],
    [
      'does not add the parts of a total',
      'food 250k (meat 150k, fish 100k)',
      null,
      ['SELECT_MEMBERS_SPLIT_BILL 250000'],
    ],
    ['replies to the bill only', 'dinner 300k; help', null, ['SELECT_MEMBERS_SPLIT_BILL 300000']],
    [
      'rejects an amount that is too large',
      'dinner 12345678901',
      null,
      ['messagesReply.invalidAmount'],
    ],
    ['takes an amount for the transfer', 'dinner 300k', askingForAmount, ['INPUT_MONEY 300000']],
    ['finds the amount of a transfer', 'Send money 50k', null, ['SEND_MONEY 50000']],
    ['finds the amount at the end', 'gửi tiền cho Bình 50k', null, ['SEND_MONEY 50000']],
    [
      'accepts a full sentence as the answer',
      'đã chuyển tiền 50k cho Bình',
      askingForAmount,
      ['SEND_MONEY 50000'],
    ],
    ['selects the named recipient', 'sent Chi 20k', null, ['SEND_MONEY 20000 chi']],
    ['replies to the transfer only', 'sent Chi 20k; lunch 50k', null, ['SEND_MONEY 20000 chi']],
    [
      'selects the recipient in an answer without a verb',
      '20 to Chi',
      askingForAmount,
      ['SEND_MONEY 20000 chi'],
    ],
    ['shares the rent', 'chuyển tiền nhà 5tr', null, ['SELECT_MEMBERS_SPLIT_BILL 5000000']],
    ['does not share what a member paid', 'Chi paid 200k', null, ['messagesReply.miscReply']],
    ['does not share what a member gave', 'Chi lì xì 100k', null, ['messagesReply.miscReply']],
    [
      'does not take a payment from a member for a transfer',
      'Chi trả mình 50k',
      askingForAmount,
      ['messagesReply.miscReply'],
    ],
    [
      'rejects a transfer without an amount',
      'add expense',
      askingForAmount,
      ['messagesReply.invalidAmount'],
    ],
    ['continues after small talk', 'hello there', askingForAmount, ['chats']],
    ['has nothing to cancel', 'cancel', null, ['acknowledges it']],
    [
      'shares an amount after that of the transfer',
      'dinner 300k',
      askingForRecipient,
      ['ends the conversation', 'SELECT_MEMBERS_SPLIT_BILL 300000'],
    ],
    [
      'cancels a transfer',
      'cancel',
      askingForAmount,
      ['messagesReply.cancelSendMoneyActive', 'ends the conversation'],
    ],
    [
      'cancels a new expense',
      'cancel',
      tutorial,
      ['messagesReply.cancelAddExpense', 'ends the conversation'],
    ],
  ])('%s', async (_, text, conversation, expected) => {
    // Nothing is filtered here, so a row also fails if the conversation ends unexpectedly or at
    // another point.
    expect(await getEvents(text, { isGroup, conversation })).toEqual(expected)
  })

  // Read as ordinary text, these names could pass for a cancellation, a payment of 30k or a
  // request for help. The flag set by the card has to win over the analysis.
  test.each(['Huy', 'Huyền', 'An 30k', 'Help'])(
    'selects the member %s without analyzing the name',
    async (name) => {
      const params = { isUserProfileName: true }
      const events = await getEvents(name, { isGroup, conversation: askingForAmount, params })
      expect(events).toEqual(['ends the conversation'])
    },
  )
})

test('refuses transactions, lists and reports in the global chat', async () => {
  const isGlobal = true
  expect(await getEvents('coffee 30k', { isGlobal })).toEqual([
    'ends the conversation',
    'messagesReply.cantAddTransaction',
  ])
  // `toContain` checks just the refusal and leaves open what else happens, such as the ending of
  // the conversation.
  expect(await getEvents('dinner 300k', { isGlobal, isGroup: true })).toContain(
    'messagesReply.cantAddSplitBill',
  )
  expect(await getEvents('send money 50k', { isGlobal, isGroup: true })).toContain(
    'messagesReply.cantAddSendMoney',
  )
  expect(await getEvents('history', { isGlobal })).toEqual(['messagesReply.cantShowHistory'])
  expect(await getEvents('report', { isGlobal })).toEqual(['messagesReply.cantShowReport'])
  // The text itself names no report. It is refused because of the reply it leads to, which is the
  // report's question for a period.
  expect(await getEvents('last-week', { isGlobal })).toEqual(['messagesReply.cantShowReport'])
})

test('lets a former member see transactions, but not record any', async () => {
  const isUserNotInProfile = true
  expect(await getEvents('coffee 30k', { isUserNotInProfile })).toEqual(['no longer a member'])
  expect(await getEvents('dinner 300k', { isUserNotInProfile, isGroup: true })).toContain(
    'no longer a member',
  )
  // Leaving a profile blocks new records but not reading, so the request for the list still
  // reaches the assistant.
  expect(await getEvents('history', { isUserNotInProfile })).toEqual(['LIST'])
})
