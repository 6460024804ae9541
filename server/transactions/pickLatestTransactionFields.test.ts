/*
 * Checks, with requests to a running test server, how edits are merged that arrive in another
 * order than they were made in. A test records a transaction, sends changes to it and compares
 * what the server returns with what the user did last. The order of the requests is the order of
 * arrival, while editTimes hold the moments of the presses. The user and the two profiles are
 * shared, but the tests do not affect each other, because each one works on a transaction of its
 * own.
 */
import {
  sendRequest,
  signUp,
  startTestServer,
  stopTestServer,
  type TestUser,
} from '../test/clients.ts'
import { createProfile, recordTransaction } from '../test/records.ts'

// Signing up below needs a running server, so this hook has to come first.
beforeAll(() => startTestServer())
afterAll(stopTestServer)

/**
 * Asks only for the _id. The tests read the stored values in a separate request, so they see what
 * was kept and not just what the update answered.
 */
const UPDATE = `mutation ($id: String, $transaction: TransactionInput) {
  updateTransaction(_id: $id, transaction: $transaction) { _id }
}`
const READ = `query ($id: String) { transactionDetail(_id: $id) {
  amount currency category type description tags isDeleted splitFor { amount } budgets { type amount }
} }`
const DELETE = 'mutation ($id: String!) { deleteTransaction(_id: $id) { isSuccess } }'

/**
 * The family profile is used for amounts, tags, jars and deletion, the group profile for shares
 * between members.
 */
let an: TestUser
let family: string
let group: string

beforeAll(async () => {
  an = await signUp('An')
  family = await createProfile(an, 'FAMILY')
  group = await createProfile(an, 'GROUP')
})

/** An edit and the second at which the user made it. The server receives the edits in the order of the list. */
type Edit = [second: number, transaction: object]

/**
 * Returns the names under which the edit times are sent. Fields that only make sense together
 * share a name: an amount of 25 with the currency USD gives amount twice, which becomes a single
 * key in editTimes. Fields that are not in the table keep their own name.
 */
const getGroups = (transaction: object) =>
  Object.keys(transaction).map(
    (field) => ({ currency: 'amount', splitFor: 'shares', type: 'category' })[field] ?? field,
  )

test.each<{ name: string; edits: Edit[]; expected: object }>([
  {
    name: 'keeps the latest edit, even if it arrives first',
    edits: [
      [2, { amount: 25 }],
      [1, { amount: 30 }],
    ],
    expected: { amount: 25 },
  },
  {
    name: 'accepts other fields of a late request',
    edits: [
      [2, { amount: 25 }],
      [1, { amount: 30, description: 'Tea' }],
    ],
    expected: { amount: 25, description: 'Tea' },
  },
  {
    name: 'keeps the currency of the latest amount',
    edits: [
      [2, { amount: 25, currency: 'USD' }],
      [1, { amount: 30, currency: 'EUR' }],
    ],
    expected: { amount: 25, currency: 'USD' },
  },
  {
    name: 'keeps the category of the latest type',
    edits: [
      [2, { type: 'INCOME', category: 'active-income' }],
      [1, { type: 'EXPENSE', category: 'play' }],
    ],
    expected: { type: 'INCOME', category: 'active-income' },
  },
  {
    name: 'keeps an amount that was entered again later',
    edits: [
      [1, { amount: 25 }],
      [3, { amount: 25 }],
      [2, { amount: 30 }],
    ],
    expected: { amount: 25 },
  },
])('$name', async ({ edits, expected }) => {
  const id = await recordTransaction(an, { accountProfileId: family, amount: 20 })
  // Starts a minute ago, so that even the edit at second 3 lies in the past. Times in the future
  // have a test of their own below.
  const start = Date.now() - 60_000
  for (const [second, transaction] of edits) {
    const time = start + second * 1000
    const editTimes = Object.fromEntries(getGroups(transaction).map((field) => [field, time]))
    // Each request is awaited before the next is sent, so that the edits arrive in the order of
    // the list. In the first case, the amount of 25 arrives first with the time of second 2, and
    // the amount of 30 follows with second 1 and has to lose.
    await sendRequest(an.token, UPDATE, { id, transaction }, { editTimes })
  }
  // Compares only the fields that a case names; the others may have any value.
  expect((await sendRequest(an.token, READ, { id })).data.transactionDetail).toMatchObject(expected)
})

test('keeps or removes each tag by the latest edit of that tag', async () => {
  const id = await recordTransaction(an, {
    accountProfileId: family,
    amount: 20,
    tags: ['food', 'trip'],
  })
  const now = Date.now()
  // Sends the complete list of tags that a user sees, but times only for the tags that were
  // pressed.
  const setTags = (tags: string[], editTimes: object) =>
    sendRequest(an.token, UPDATE, { id, transaction: { tags } }, { editTimes })
  await setTags(['food'], { 'tag trip': now - 10 })
  // These edits were made by users who had not seen each other's changes yet.
  await setTags(['food', 'trip', 'work'], { 'tag work': now - 20 })
  // This user still sees trip and has not seen work. The press for trip is 20 milliseconds older
  // than its removal.
  await setTags(['food', 'trip'], { 'tag trip': now - 30 })
  const { data } = await sendRequest(an.token, READ, { id })
  // The tag trip stays away, because its removal at now - 10 is the latest press for it. The tag
  // work stays, although the last request does not list it, because that request has no time for
  // it.
  expect(data.transactionDetail.tags).toEqual(['food', 'work'])

  // The request that removes this tag arrives before the one that adds it.
  await setTags(['food', 'work'], { 'tag late': now - 9 })
  // The tag was added one millisecond before it was removed. It stays away only if the server has
  // kept the time of a removal that had nothing to remove when it arrived.
  await setTags(['food', 'work', 'late'], { 'tag late': now - 10 })
  const after = await sendRequest(an.token, READ, { id })
  expect(after.data.transactionDetail.tags).toEqual(['food', 'work'])
})

test('refuses shares that were entered for another amount', async () => {
  // Gives the whole amount to one member, so the shares add up to exactly this amount.
  const splitFor = (amount: number) => [{ memberId: an.id, amount }]
  const id = await recordTransaction(an, {
    accountProfileId: group,
    amount: 60,
    splitFor: splitFor(60),
  })
  const now = Date.now()
  const update = (transaction: object, editTimes: object) =>
    sendRequest(an.token, UPDATE, { id, transaction }, { editTimes })
  // Leaves the shares as they are, but gives them a later time than the next request has.
  await update({ splitFor: splitFor(60) }, { shares: now - 10 })
  // The new amount is accepted, since no later press for it is known. By time alone, the shares of
  // 60 from now - 10 would stay, but they do not add up to 90, so the shares of this request
  // replace them.
  await update({ amount: 90, splitFor: splitFor(90) }, { amount: now - 20, shares: now - 20 })
  // These shares have the latest time of all, so their age does not stop them. They are refused
  // because 60 does not match the current amount of 90.
  const late = await update({ splitFor: splitFor(60) }, { shares: now - 5 })
  expect(late.error).toBe('This bill has changed')
  const { data } = await sendRequest(an.token, READ, { id })
  // The refused request has changed nothing: amount and shares still fit together.
  expect(data.transactionDetail).toMatchObject({ amount: 90, splitFor: [{ amount: 90 }] })
})

test('keeps the latest split of the latest amount between the jars', async () => {
  const id = await recordTransaction(an, { accountProfileId: family, type: 'INCOME', amount: 60 })
  const now = Date.now()
  // Puts the whole amount into one jar and returns the stored split. Jars with a share of 0 are
  // left out, so that the expected lists name only the jar that holds the money.
  const setSplit = async (amount: number, jar: string, editTimes: object) => {
    const transaction = { amount, budgets: [{ type: jar, amount }] }
    await sendRequest(an.token, UPDATE, { id, transaction }, { editTimes })
    const { budgets } = (await sendRequest(an.token, READ, { id })).data.transactionDetail
    return budgets.filter((share: { amount: number }) => share.amount > 0)
  }
  // Leaves 60 in one jar, with a later time than the shares of the next edit. In the last edit
  // below, the amount has an older time than the stored one and is skipped, but its shares are the
  // latest and add up to the 90 that is already there.
  await setSplit(60, 'play', { shares: now - 10 })
  // The split of the former amount is later than this edit, but does not add up to the new amount.
  expect(await setSplit(90, 'give', { amount: now - 20, shares: now - 20 })).toEqual([
    { type: 'give', amount: 90 },
  ])
  // The user has put the amount back after an edit without an answer, and has chosen another jar.
  expect(await setSplit(90, 'play', { amount: now - 30, shares: now - 5 })).toEqual([
    { type: 'play', amount: 90 },
  ])
})

test('does not delete a transaction that was edited after the user pressed "Delete"', async () => {
  const id = await recordTransaction(an, { accountProfileId: family, amount: 20 })
  const now = Date.now()
  await sendRequest(
    an.token,
    UPDATE,
    { id, transaction: { amount: 25 } },
    { editTimes: { amount: now } },
  )
  const remove = (time: number) =>
    sendRequest(an.token, DELETE, { id }, { editTimes: { isDeleted: time } })
  // The press is 10 milliseconds older than the edit of the amount, so the user had not seen the
  // new amount when deleting.
  expect((await remove(now - 10)).error).toBe('This record has changed')
  const isRemoved = async (time: number) =>
    (await remove(time)).data.deleteTransaction.isSuccess as boolean
  // The same request arrives twice. The time of a device may be ahead of the server's.
  const press = now + 60_000
  // The first request deletes the transaction. The second finds it deleted but carries the same
  // time, so it counts as a repetition and succeeds too.
  expect([await isRemoved(press), await isRemoved(press)]).toEqual([true, true])
  // A different time means another press, and there is nothing left for it to delete.
  expect(await isRemoved(press + 10)).toBe(false)
})

test('does not prefer an edit with a time in the future to later edits', async () => {
  const id = await recordTransaction(an, { accountProfileId: family, amount: 20 })
  const inAnHour = Date.now() + 3_600_000
  await sendRequest(
    an.token,
    UPDATE,
    { id, transaction: { amount: 25 } },
    { editTimes: { amount: inAnHour } },
  )
  // Sent without a time, as an ordinary edit made now. If the time in the future counted as it was
  // sent, the amount of 25 would win against such edits for an hour.
  await sendRequest(an.token, UPDATE, { id, transaction: { amount: 30 } })
  expect((await sendRequest(an.token, READ, { id })).data.transactionDetail.amount).toBe(30)
})
