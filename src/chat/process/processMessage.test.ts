import type { ChatAnalyzer, ReplyRequest } from '@/chat/act/ChatAnalyzer'
import { getPeriodByMessageType } from '@/chat/act/periods'
import { commonParams } from '@/chat/reply/messageResponse'
import { MessageAnalyzer } from '@/chat/understand/MessageAnalyzer'
import { beginConversation, passStep } from '@/core/store/conversations'
import type { ChatMessage, Conversation, MessageOf } from '@/core/types/chat'
import type { SentParams } from '@/core/types/chatPayloads'
import { sampleMessage, sampleTransaction } from '@/test/samples'
import type { Processing } from './Processing'
import { processMessage } from './processMessage'

jest.useFakeTimers()

/** What the executor has no answer to: it only tells of what it has been asked for. */
const SILENT = ['MISC', 'CANCEL', 'SHOW_LIMIT', 'SET_SUBSCRIPTION', 'CHANGE_JAR']

const expenses: Pick<MessageOf<'LIST_EXPENSE'>, 'type' | 'payload'> = {
  type: 'LIST_EXPENSE',
  payload: {
    transactionTitle: 'chat.expenseHistory',
    transactionType: 'EXPENSE',
    transactionGroups: { transactions: [] },
  },
}

const CHI = { userId: 'chi', userProfileName: 'Lê Chi' }

interface Scene extends Partial<Processing> {
  conversation?: Conversation | null
  params?: SentParams
}

/** What happens when something is said, in the order in which a person sees it. */
async function say(text: string, { conversation = null, params, ...scene }: Scene = {}) {
  const seen: string[] = []
  let isTyping = false
  const isGroup = scene.isGroup ?? false
  const assistant: ChatAnalyzer = {
    analyzer: (message) => MessageAnalyzer.getAction(message.text, 'en', isGroup),
    getPeriodByMessageType,
    async transactionAnalyzer(part, type) {
      seen.push(`records ${part}`)
      return sampleTransaction(part, { type })
    },
    async getSystemMessage({ type, transaction, transactionParams, recipientId }: ReplyRequest) {
      if (SILENT.includes(type)) return []
      if (type === 'LIST_EXPENSE_SELECT_PERIOD')
        return [{ ...commonParams(), text: 'list', ...expenses }]
      const details = [transaction?._id ?? transactionParams?.amount, recipientId]
      return [{ ...commonParams(), text: [type, ...details].join(' ').trim() }]
    },
  }
  const done = processMessage({ ...sampleMessage('m'), text, payload: { params } } as ChatMessage, {
    turn: { chatHistoryId: 'thread', messageId: 'm', saidAt: 0, conversation },
    ...{ isGroup, isGlobal: false, isOnServer: true, isUserNotInProfile: false, currency: 'VND' },
    members: [CHI, { userId: 'an', userProfileName: 'An' }],
    others: [CHI],
    assistant,
    correctPayment: async () => 'nothing',
    setTyping: (isOn) => {
      isTyping = isOn
    },
    say: (messages) => seen.push(...messages.map((message) => message.text)),
    async answerSmallTalk([usual]) {
      seen.push(usual?.text === 'messagesReply.miscReply' ? 'chats' : 'acknowledges it')
    },
    endConversation: () => seen.push('ends the conversation'),
    getDeactivatedMessage: () => [{ ...commonParams(), text: 'no longer a member' }],
    expectPayments: () => {},
    onRecorded: () => {},
    bringAnswer: () => {},
    ...scene,
  })
  await jest.runAllTimersAsync()
  await done
  return { seen, isTyping }
}

const seenAfter = async (...given: Parameters<typeof say>) => (await say(...given)).seen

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
])('"%s" leads to %p', async (text, expected) => {
  const seen = await seenAfter(text)
  expect(seen.filter((event) => event !== 'ends the conversation')).toEqual(expected)
})

test.each([
  ['2025', ['messagesReply.miscReply']],
  ['năm 2025 nhé', ['messagesReply.miscReply']],
  ['quý 4', ['messagesReply.miscReply']],
  ['Q4 2025', ['messagesReply.miscReply']],
  ['coffee 2025', ['records coffee 2025', 'ends the conversation']],
])('after the question for a period "%s" leads to %p', async (text, expected) => {
  const conversation = beginConversation('REPORT_TRANSACTIONS', 'thread')
  expect(await seenAfter(text, { conversation })).toEqual(expected)
})

test('the assistant types until the server brings the card, and not when there is nothing to say', async () => {
  expect(await say('coffee 30k')).toMatchObject({ isTyping: true })
  expect(await say('Accept')).toMatchObject({ isTyping: false })
  expect(await say('help')).toMatchObject({ isTyping: false })
})

test.each([
  ['UPDATE', 'bus 2.10'],
  ['DELETE', 'taxi 18'],
  ['LIST', 'coffee today 4'],
  ['REPORT_TRANSACTIONS', 'bánh mì 20k'],
])('a payment is recorded and ends an open question of type %s', async (name, text) => {
  const conversation = beginConversation(name, 'thread')
  const end = 'ends the conversation'
  expect(await seenAfter(text, { conversation })).toEqual([`records ${text}`, end])
  const [first, card] = await seenAfter(text, { conversation, isGroup: true })
  expect([first, card]).toEqual([end, expect.stringContaining('SELECT_MEMBERS_SPLIT_BILL')])
})

test.each([
  ['no, 3.40', 'nothing', ['UPDATE']],
  ['no, 3.40', 'answered', []],
  // It names a thing, and does not say that something was wrong.
  ['cà phê 35k thôi', 'nothing', ['records cà phê 35k thôi', 'ends the conversation']],
  ['cà phê 35k thôi', 'answered', []],
  ['lunch was 45 not 54', 'nothing', ['UPDATE']],
] as const)(
  '"%s" leads to another result if the correction is %s',
  async (text, result, expected) => {
    expect(await seenAfter(text, { correctPayment: async () => result })).toEqual(expected)
  },
)

test('what a card says in the name of the user, it has done itself', async () => {
  const params = { isDoneByCard: true }
  for (const text of ['Change category', 'No, this is an income', 'Cancel']) {
    expect(await seenAfter(text, { params })).toEqual([])
  }
})

test('on the device every payment gets its card, in the order of the text', async () => {
  expect(await say('coffee 30k; salary 5tr', { isOnServer: false })).toEqual({
    seen: [
      ...['records coffee 30k', 'records salary 5tr', 'ends the conversation'],
      ...['ADD_EXPENSE coffee 30k', 'ADD_INCOME salary 5tr'],
    ],
    isTyping: false,
  })
})

test('the server itself answers with a list', async () => {
  const conversation = beginConversation('LIST_EXPENSE', 'thread')
  expect(await say('last-week', { conversation })).toEqual({ seen: [], isTyping: true })
  expect(await seenAfter('last-week', { conversation, isOnServer: false })).toEqual(['list'])
})

describe('in a group', () => {
  const isGroup = true
  const waiting = beginConversation('SEND_MONEY', 'thread')
  const choosing = waiting && passStep(waiting, 'SELECT_RECIPIENT_SEND_MONEY')
  const tutorial = beginConversation('TUTORIAL_ADD_EXPENSE', 'thread')

  test.each([
    ['a bill is shared', 'dinner 300k', null, ['SELECT_MEMBERS_SPLIT_BILL 300000']],
    [
      'all that was paid is one bill',
      'dinner 300; taxi 50k, tea 5',
      null,
      ['SELECT_MEMBERS_SPLIT_BILL 355000'],
    ],
    [
      'a sum has its parts in it',
      'food 250k (meat 150k, fish 100k)',
      null,
      ['SELECT_MEMBERS_SPLIT_BILL 250000'],
    ],
    ['a bill goes first', 'dinner 300k; help', null, ['SELECT_MEMBERS_SPLIT_BILL 300000']],
    ['an amount nobody can pay', 'dinner 12345678901', null, ['messagesReply.invalidAmount']],
    ['an amount is what is sent', 'dinner 300k', waiting, ['INPUT_MONEY 300000']],
    ['money is sent in one sentence', 'Send money 50k', null, ['SEND_MONEY 50000']],
    ['its amount may be last', 'gửi tiền cho Bình 50k', null, ['SEND_MONEY 50000']],
    ['it is said again', 'đã chuyển tiền 50k cho Bình', waiting, ['SEND_MONEY 50000']],
    ['who is named got it', 'sent Chi 20k', null, ['SEND_MONEY 20000 chi']],
    ['and nothing else', 'sent Chi 20k; lunch 50k', null, ['SEND_MONEY 20000 chi']],
    ['the deed need not be said again', '20 to Chi', waiting, ['SEND_MONEY 20000 chi']],
    ['rent is a bill', 'chuyển tiền nhà 5tr', null, ['SELECT_MEMBERS_SPLIT_BILL 5000000']],
    ['what a member paid is no bill', 'Chi paid 200k', null, ['messagesReply.miscReply']],
    ['nor what a member gave', 'Chi lì xì 100k', null, ['messagesReply.miscReply']],
    ['nor is it what was sent', 'Chi trả mình 50k', waiting, ['messagesReply.miscReply']],
    ['no amount is none to send', 'add expense', waiting, ['messagesReply.invalidAmount']],
    ['small talk changes nothing', 'hello there', waiting, ['chats']],
    ['nothing is there to be cancelled', 'cancel', null, ['acknowledges it']],
    [
      'after the amount',
      'dinner 300k',
      choosing,
      ['ends the conversation', 'SELECT_MEMBERS_SPLIT_BILL 300000'],
    ],
    [
      'sending is cancelled',
      'cancel',
      waiting,
      ['messagesReply.cancelSendMoneyActive', 'ends the conversation'],
    ],
    [
      'adding is cancelled',
      'cancel',
      tutorial,
      ['messagesReply.cancelAddExpense', 'ends the conversation'],
    ],
  ])('%s', async (_, text, conversation, expected) => {
    expect(await seenAfter(text, { isGroup, conversation })).toEqual(expected)
  })

  test.each(['Huy', 'Huyền', 'An 30k', 'Help'])(
    'a member called %s is only chosen',
    async (name) => {
      const params = { isUserProfileName: true }
      const seen = await seenAfter(name, { isGroup, conversation: waiting, params })
      expect(seen).toEqual(['ends the conversation'])
    },
  )
})

test('the global chat says where to record and to look', async () => {
  const isGlobal = true
  expect(await seenAfter('coffee 30k', { isGlobal })).toEqual([
    'ends the conversation',
    'messagesReply.cantAddTransaction',
  ])
  expect(await seenAfter('dinner 300k', { isGlobal, isGroup: true })).toContain(
    'messagesReply.cantAddSplitBill',
  )
  expect(await seenAfter('send money 50k', { isGlobal, isGroup: true })).toContain(
    'messagesReply.cantAddSendMoney',
  )
  expect(await seenAfter('history', { isGlobal })).toEqual(['messagesReply.cantShowHistory'])
  expect(await seenAfter('report', { isGlobal })).toEqual(['messagesReply.cantShowReport'])
  expect(await seenAfter('last-week', { isGlobal })).toEqual(['messagesReply.cantShowReport'])
})

test('a former member can look, and record nothing', async () => {
  const isUserNotInProfile = true
  expect(await seenAfter('coffee 30k', { isUserNotInProfile })).toEqual(['no longer a member'])
  expect(await seenAfter('dinner 300k', { isUserNotInProfile, isGroup: true })).toContain(
    'no longer a member',
  )
  expect(await seenAfter('history', { isUserNotInProfile })).toEqual(['LIST'])
})
