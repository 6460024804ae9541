/*
 * Sends values on both sides of the size limits through GraphQL and the live connection. The tests
 * share one server and a family profile of two users, both created before the first test. Refusals
 * are checked by their error, and the longest accepted values are read back by the other member.
 */
import { parseFields } from '../base/parseUnknown.ts'
import {
  Device,
  sendRequest,
  signUp,
  startTestServer,
  stopTestServer,
  type TestUser,
} from '../test/clients.ts'
import { createSharedProfile, recordTransaction, storeMessage } from '../test/records.ts'

let an: TestUser
let binh: TestUser
let accountProfileId: string

beforeAll(async () => {
  await startTestServer()
  const family = await createSharedProfile('FAMILY', ['An', 'Binh'])
  ;[an, binh] = family.people
  accountProfileId = family.profileId
})
afterAll(() => stopTestServer())

test.each([
  ['a date that the app cannot show', { date: 8.64e15 }],
  ['a date before 1900', { date: Date.UTC(1899, 11, 31) }],
  ['an amount that no form accepts', { amount: 1e13 }],
  ['a long note', { description: 'x'.repeat(2000) }],
  ['a long tag', { tags: ['x'.repeat(200)] }],
  ['many tags', { tags: Array.from({ length: 200 }, String) }],
])('refuses %s', async (_, values) => {
  // The rest of the transaction is valid, so only the value under test can cause the refusal.
  const transaction = { accountProfileId, amount: 1, ...values }
  await expect(recordTransaction(an, transaction)).rejects.toThrow('Bad request')
})

test('stores the longest values that the forms and the chat accept', async () => {
  // One cent below ten billion, which must come back without rounding.
  const amount = 9_999_999_999.99
  const date = Date.UTC(2099, 11, 31)
  await recordTransaction(an, {
    accountProfileId,
    amount,
    date,
    description: 'ư'.repeat(200),
    tags: ['ư'.repeat(100)],
  })
  // The text has 13 × 3000 = 39,000 characters, so chat texts need a far higher limit than the
  // 2000-character note refused above.
  const texts = ['a long story '.repeat(3000)]
  const message = { _id: 'story', accountProfileId, payload: [{ payloadType: 'TEXT', texts }] }
  expect((await storeMessage(an, message)).error).toBeUndefined()

  const list = `{ filterTransactions(
    filterSortParams: { filter: { accountProfileId: "${accountProfileId}" }, utcOffset: "+07:00" }
    pagination: { page: 1 }
  ) { transactionGroups { transactions { amount } } } }`
  const { data } = await sendRequest(binh.token, list)
  expect(data.filterTransactions.transactionGroups[0].transactions).toEqual([{ amount }])
})

test('refuses a request with too many operations', async () => {
  // The aliases `a0` to `a99` keep GraphQL from merging the 100 equal fields into one.
  const asked = Array.from({ length: 100 }, (_, index) => `a${index}: getCurrencies { code }`)
  expect(await sendRequest(null, `{ ${asked.join(' ')} }`)).toEqual({ error: 'Bad request' })
})

test('reads no fields from binary data, which would take seconds', () => {
  expect(parseFields(new Uint8Array(3))).toEqual({})
})

test('limits the texts, subscriptions and messages of a live connection, except for pictures', async () => {
  const password = { digest: 'a'.repeat(64), algorithm: 'sha-256' }
  const account = { email: 'chi@example.vn', password, profile: { name: 'x'.repeat(2000) } }
  const guest = await Device.connect()
  await expect(guest.call('createUser', account)).rejects.toThrow('Bad request')

  jest.spyOn(console, 'error').mockImplementation(() => {})
  // In base64, 20,000 bytes become 26,668 characters, more than the 16,384 that an ordinary
  // message may have.
  const bytes = new Uint8Array(20_000)
  const long = { id: 'long', method: 'awsUploadPhoto', name: 'unknown' }
  // Each of the three messages misses one condition for a picture upload: the first calls another
  // method, the second is long without holding a picture, and the third is a subscription.
  guest.send({ ...long, msg: 'method', method: 'logout', params: [bytes] })
  guest.send({ ...long, msg: 'method', params: [Array(10_000).fill([])] })
  guest.send({ ...long, msg: 'sub', params: [bytes] })
  await guest.settle()
  const answers = JSON.stringify(guest.received)
  // Answers repeat the id of their message, so this id would appear if one of the messages had
  // been processed.
  expect(answers).not.toContain('long')

  const { id: userId, device } = await signUp('Dung')
  // The server answers `ready` even when it ignores a subscription, so waiting for it does not
  // hang.
  await device.subscribe('chatMessageCounts', { userId, more: 'x'.repeat(2000) })
  // Sixty subscriptions use up the 50 places, so the valid one after them is ignored and brings no
  // records.
  for (let count = 0; count < 60; count++) await device.subscribe('unknown', count)
  await device.subscribe('chatMessageCounts', { userId })
  expect(device.records('chat_message_counts')).toEqual([])
})
