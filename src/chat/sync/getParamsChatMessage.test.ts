/*
 * Checks that messages survive the way to the server's format and back. `toRecord` and `toMessage`
 * wrap the two converters with one fixed user, and the tests chain them to compare a restored card
 * with the one that was sent. The last test starts from the other end and feeds generated records
 * with odd content through both converters. The expected texts are English, so the language is set
 * before the tests run.
 */
import { TAVI_RO_BOT } from '@/core/constants/assistant'
import { MESSAGE_TYPE } from '@/core/constants/messageTypes'
import TranslateService from '@/core/translation/TranslateService'
import type { ChatMessage, MessageOf } from '@/core/types/chat'
import type { ChatRecord } from '@/data/chat/chatRecord'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import { createSeededRandom } from '@/test/createSeededRandom'
import { createSampleMessage } from '@/test/samples'
import { getMessageAuthor } from './chatUsers'
import { formatTrackingMessages } from './formatTrackingMessages'
import { getParamsChatMessage } from './getParamsChatMessage'

/**
 * The id and the name both matter below: 'an' is dropped from the stored recipients, and 'An'
 * fills the greeting.
 */
const an = { _id: 'an', profile: { name: 'An' } }

/**
 * The converter returns a list with one entry, or undefined for a message that is not sent; `?.`
 * passes that undefined on.
 */
const toRecord = (message: ChatMessage) =>
  getParamsChatMessage(message, 'home', an, TranslateService.translateText)?.[0]

/**
 * The cast lets tests pass records whose fields break the declared type.
 */
const toMessage = (record: object | undefined) =>
  formatTrackingMessages(record as ChatRecord, (type) => getMessageAuthor(type, an), {
    profileType: 'GROUP',
  })

beforeAll(() => TranslateService.apply('en'))

const createReply = (text: string): ChatMessage => ({
  ...createSampleMessage('answer'),
  text,
  user: TAVI_RO_BOT,
  type: 'MISC',
  payload: undefined,
})

// The second row guards against a plain word that is also the name of a translation group:
// 'report' must be stored as typed.
test.each([
  ['a user’s text', createSampleMessage('coffee 30k'), 'coffee 30k', 'an', 'An'],
  [
    'a user’s text that names a group of translations',
    createSampleMessage('report'),
    'report',
    'an',
    'An',
  ],
  [
    'the greeting',
    createReply('messagesReply.initMessage'),
    'Hi, An! May I help you?',
    'CHATBOT_ID',
    '',
  ],
])('stores %s as the user reads it', (_, message, text, senderId, senderProfileName) => {
  expect(toRecord(message)).toMatchObject({
    _id: message._id,
    accountProfileId: 'home',
    language: 'en',
    senderId,
    senderProfileName,
    payload: [{ payloadType: 'TEXT', texts: [text], transactionMembers: [], amount: 0 }],
  })
})

test('restores the explanation for a former member from the server', () => {
  // The notice has its text in the payload, and no details are stored for its type, so the
  // explanation must travel as the first text.
  const [notice] = useDeactivatedProfile().getDeactivatedMessage()
  expect(notice && toMessage(toRecord(notice)).text).toMatch(
    /^You can still view .* future ones\.$/,
  )
})

test('does not send messages that the server writes itself', () => {
  expect(
    toRecord({ ...createSampleMessage('m'), type: 'ADD_EXPENSE', payload: undefined }),
  ).toBeUndefined()
})

test('restores the intent of a question for a period, whatever its text', () => {
  const type = 'LIST_TRANSACTION_SELECT_PERIOD'
  // Sends the question through both converters, as if it were saved and loaded again.
  const restoreQuestion = (payload: MessageOf<typeof type>['payload'], text: string) =>
    toMessage(toRecord({ ...createReply(text), type, payload } as ChatMessage))
  // The restored text is a translation key that follows from the intent, not the sentence that was
  // sent.
  const restored = { text: 'chat.periodEdit', payload: { intent: 'DELETE' } }
  expect(restoreQuestion({ intent: 'DELETE' }, 'When was that?')).toMatchObject(restored)
  // Earlier releases stored no intent.
  expect(restoreQuestion({}, 'Which period is the transaction in?')).toMatchObject({
    ...restored,
    payload: { intent: 'UPDATE' },
  })
  // A missing intent does not turn each question into an edit: this text is kept.
  expect(restoreQuestion({}, 'chat.periodShow').text).toBe('chat.periodShow')
})

test('restores a card from the server with the same data', () => {
  const members = ['an', 'binh', 'chi'].map((userId) => ({
    userId,
    amount: '50',
    isSelected: false,
  }))
  const recipients: MessageOf<'SELECT_RECIPIENT_SEND_MONEY'> = {
    ...createSampleMessage('recipients'),
    type: 'SELECT_RECIPIENT_SEND_MONEY',
    payload: { transactionParams: { amount: 50, description: '' }, transactionMembers: members },
  }
  // 'an' is missing because the user's own id is filtered out before storing, and the amount '50'
  // comes back as the number 50. `toMatchObject` compares array lengths, so an extra member would
  // fail the test.
  expect(toMessage(toRecord(recipients)).payload).toMatchObject({
    transactionParams: { amount: 50, description: '' },
    transactionMembers: [
      { userId: 'binh', amount: 50 },
      { userId: 'chi', amount: 50 },
    ],
  })

  const paidBy = [{ _id: 'binh', amount: 20 }]
  const report: MessageOf<'REPORT_PAID_BY_YOU'> = {
    ...createSampleMessage('report'),
    type: 'REPORT_PAID_BY_YOU',
    payload: {
      period: { key: 'this-week', label: 'this-week', from: new Date(1000), to: new Date(2000) },
      transactionReport: { transactionReport: { from: 1000, to: 2000, currency: 'VND', paidBy } },
    },
  }
  // The period returns as `code` and `name` instead of `key` and `label`, and its dates return as
  // timestamps: `new Date(1000)` becomes 1000. `paidBy` is sent as JSON and must be an array
  // again.
  expect(toMessage(toRecord(report))).toMatchObject({
    type: 'REPORT_PAID_BY_YOU',
    payload: {
      period: { code: 'this-week', name: 'this-week', from: 1000, to: 2000 },
      transactionReport: { transactionReport: { from: 1000, to: 2000, currency: 'VND', paidBy } },
    },
  })
})

/** For a longer run: `RECORDS=1000000 npm run unit -- getParamsChatMessage` takes half a minute. */
const COUNT = Number(process.env.RECORDS ?? 5000)

const TYPES = Object.values(MESSAGE_TYPE)
/**
 * Includes broken JSON ('['), valid JSON that is not an object ('null', '5') and lists with null
 * entries, because texts and report fields are parsed after loading.
 */
const VALUES: unknown[] = [
  ...[
    undefined,
    null,
    true,
    0,
    -1.5,
    '',
    'an',
    'Hotel 200k',
    'report',
    '[',
    'null',
    '5',
    '{}',
    '[{}]',
  ],
  ...['{"_id":1,"amount":"x"}', new Date(0), [], [null, {}, 'x', { _id: 'a', amount: 5 }], {}],
]
const FIELDS =
  `_id userId senderId senderProfileName receiverId chatType createdAt lastMessageAt isUserRead
  threadSummary threadMessageCount processedTransactions originChatHistoryId`.split(/\s+/)
const CONTENT = `disableAction amount transactionMembers transactionList transactionReport
  previousTransaction editedTransaction accountProfile actionTo previousInfo editedInfo`.split(
  /\s+/,
)
/**
 * Field names of nested objects, so that a generated part can resemble a list, a report or a
 * member.
 */
const PARTS =
  'transactions timeFilter from to currency amountsByType expense paidBy _id type'.split(' ')

test('converts records with any content to messages, and back', () => {
  // The fixed seed yields the same records on each run, so a failure can be repeated.
  const random = createSeededRandom(20_27)
  const pick = <Item>(items: readonly Item[]) => items[random(items.length)]
  // Keeps a field when `random(2)` is not 0, so records lack varying sets of fields.
  const pickFields = (fields: string[], value: () => unknown) =>
    Object.fromEntries(fields.filter(() => random(2)).map((field) => [field, value()]))
  const value = () => pick(VALUES)
  // A 0 from `random(3)` builds an object with nested fields; other results give a plain value.
  const part = () => (random(3) ? value() : pickFields(PARTS, value))

  for (let run = 0; run < COUNT; run++) {
    // A 0 from `random(20)` replaces the usual pair of texts with a bare value, which may not be a
    // list. The payload below is varied the same way.
    const texts = random(20) ? [value(), value()] : value()
    const content = { ...pickFields(CONTENT, part), payloadType: pick(TYPES), texts }
    const payload = random(20) ? [content] : value()
    const record = { ...pickFields(FIELDS, value), payload }
    try {
      // The way back only has to finish without throwing; its result is not compared.
      const message = toMessage(record)
      toRecord(message)
      if (typeof message.text !== 'string') throw new TypeError('No text')
    } catch (error) {
      // Adds the record to the error, since the run number alone would not show which content
      // failed.
      throw new Error(`${error}: ${JSON.stringify(record)}`)
    }
  }
})
