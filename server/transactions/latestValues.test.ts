/*
 * Checks how edits of one transaction are merged when requests arrive in another order than the
 * user made them. Requests carry `editTimes`, the moments of the presses, keyed by group of
 * fields, by single tag or by `isDeleted`. The tests send updates one after another through the
 * test server, then mostly read the transaction back to see which values have won. They share one
 * user and two profiles, but each records its own transaction, so no press times carry over
 * between them.
 */
import { ask, type Person, signUp, startTestServer, stopTestServer } from '../test/clients.ts'
import { createProfile, record } from '../test/family.ts'

// The server has to be up before the later hook signs up a user and creates profiles on it.
beforeAll(() => startTestServer())
afterAll(stopTestServer)

const UPDATE = `mutation ($id: String, $transaction: TransactionInput) {
  updateTransaction(_id: $id, transaction: $transaction) { _id }
}`
const READ = `query ($id: String) { transactionDetail(_id: $id) {
  amount currency category type description tags isDeleted splitFor { amount }
} }`
const DELETE = 'mutation ($id: String!) { deleteTransaction(_id: $id) { isSuccess } }'

let an: Person
let family: string
let group: string

beforeAll(async () => {
  an = await signUp('An')
  family = await createProfile(an, 'FAMILY')
  group = await createProfile(an, 'GROUP')
})

/** An edit that the user has made at some second. The server gets them in the order of the list. */
type Press = [second: number, transaction: object]

/**
 * Maps the edited fields to their keys in `editTimes`. Fields that only make sense together share
 * a key: `{ amount: 25, currency: 'USD' }` gives `amount` twice, which `Object.fromEntries` merges
 * into one time.
 */
const groupsOf = (transaction: object) =>
  Object.keys(transaction).map(
    (field) => ({ currency: 'amount', splitFor: 'shares', type: 'category' })[field] ?? field,
  )

test.each<{ name: string; presses: Press[]; expected: object }>([
  {
    name: 'the latest press wins, whenever it arrives',
    presses: [
      [2, { amount: 25 }],
      [1, { amount: 30 }],
    ],
    expected: { amount: 25 },
  },
  {
    name: 'another field of a late request still counts',
    presses: [
      [2, { amount: 25 }],
      [1, { amount: 30, description: 'Tea' }],
    ],
    expected: { amount: 25, description: 'Tea' },
  },
  {
    name: 'a currency stays with its amount',
    presses: [
      [2, { amount: 25, currency: 'USD' }],
      [1, { amount: 30, currency: 'EUR' }],
    ],
    expected: { amount: 25, currency: 'USD' },
  },
  {
    name: 'a category stays with its type',
    presses: [
      [2, { type: 'INCOME', category: 'active-income' }],
      [1, { type: 'EXPENSE', category: 'play' }],
    ],
    expected: { type: 'INCOME', category: 'active-income' },
  },
  {
    name: 'a value that is confirmed gets the time of that press',
    presses: [
      [1, { amount: 25 }],
      [3, { amount: 25 }],
      [2, { amount: 30 }],
    ],
    expected: { amount: 25 },
  },
])('$name', async ({ presses, expected }) => {
  const id = await record(an, { accountProfileId: family, amount: 20 })
  // Starts a minute back so that seconds 1 to 3 are all in the past, as times still to come are
  // treated differently. The presses are thus older than the record itself, yet still count
  // against its first values.
  const start = Date.now() - 60_000
  // Awaits each request before the next, which makes the list order the order of arrival.
  for (const [second, transaction] of presses) {
    const time = start + second * 1000
    const editTimes = Object.fromEntries(groupsOf(transaction).map((field) => [field, time]))
    await ask(an.token, UPDATE, { id, transaction }, { editTimes })
  }
  expect((await ask(an.token, READ, { id })).data.transactionDetail).toMatchObject(expected)
})

test('each tag is there or not, by the latest press for that tag', async () => {
  const id = await record(an, { accountProfileId: family, amount: 20, tags: ['food', 'trip'] })
  const now = Date.now()
  const setTags = (tags: string[], editTimes: object) =>
    ask(an.token, UPDATE, { id, transaction: { tags } }, { editTimes })
  await setTags(['food'], { 'tag trip': now - 10 })
  // Both have read the tags before the other's edit.
  await setTags(['food', 'trip', 'work'], { 'tag work': now - 20 })
  // This list has "trip" but lacks "work". The older time of now - 30 loses to the removal at now
  // - 10, and "work" stays because no time is given for it.
  await setTags(['food', 'trip'], { 'tag trip': now - 30 })
  const { data } = await ask(an.token, READ, { id })
  expect(data.transactionDetail.tags).toEqual(['food', 'work'])

  // Taken back before the request that adds it has arrived.
  await setTags(['food', 'work'], { 'tag late': now - 9 })
  // Loses to the removal at now - 9, so a time has to be kept even for a tag that the transaction
  // does not have.
  await setTags(['food', 'work', 'late'], { 'tag late': now - 10 })
  const after = await ask(an.token, READ, { id })
  expect(after.data.transactionDetail.tags).toEqual(['food', 'work'])
})

test('a bill keeps its amount when late shares were made for another one', async () => {
  const splitFor = (amount: number) => [{ memberId: an.id, amount }]
  const id = await record(an, { accountProfileId: group, amount: 60, splitFor: splitFor(60) })
  const now = Date.now()
  const update = (transaction: object, editTimes: object) =>
    ask(an.token, UPDATE, { id, transaction }, { editTimes })
  await update({ splitFor: splitFor(60) }, { shares: now - 10 })
  // The shares are older than those from now - 10, but still become 90 because they come with the
  // new amount.
  await update({ amount: 90, splitFor: splitFor(90) }, { amount: now - 20, shares: now - 20 })
  // Has the newest time of all, yet is refused: shares of 60 do not fit the bill of 90.
  const late = await update({ splitFor: splitFor(60) }, { shares: now - 5 })
  expect(late.error).toBe('This bill has changed')
  const { data } = await ask(an.token, READ, { id })
  expect(data.transactionDetail).toMatchObject({ amount: 90, splitFor: [{ amount: 90 }] })
})

test('a transaction is not deleted when somebody has edited it after that press', async () => {
  const id = await record(an, { accountProfileId: family, amount: 20 })
  const now = Date.now()
  await ask(an.token, UPDATE, { id, transaction: { amount: 25 } }, { editTimes: { amount: now } })
  const remove = (time: number) => ask(an.token, DELETE, { id }, { editTimes: { isDeleted: time } })
  expect((await remove(now - 10)).error).toBe('This record has changed')
  expect((await remove(now + 10)).data.deleteTransaction.isSuccess).toBe(true)
})

test('a time that is still to come does not win against later presses', async () => {
  const id = await record(an, { accountProfileId: family, amount: 20 })
  const inAnHour = Date.now() + 3_600_000
  await ask(
    an.token,
    UPDATE,
    { id, transaction: { amount: 25 } },
    { editTimes: { amount: inAnHour } },
  )
  // Sent without times. If the time an hour ahead counted as given, 25 would remain.
  await ask(an.token, UPDATE, { id, transaction: { amount: 30 } })
  expect((await ask(an.token, READ, { id })).data.transactionDetail.amount).toBe(30)
})
