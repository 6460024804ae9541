/*
 * Sends requests to a test server to check what recording, editing and deleting transactions does
 * to jars, debts, edit histories, lists and chat warnings. Most tests create their own profile, so
 * their records cannot affect each other. The tests in the group share one profile and depend on
 * their order: the debts are calculated first, before later tests add more bills. A refused change
 * comes back as an `error` from `sendRequest`, whereas `recordTransaction` throws.
 */
import { sendRequest, startTestServer, stopTestServer, type TestUser } from '../test/clients.ts'
import { createSharedProfile, recordTransaction } from '../test/records.ts'

beforeAll(() => startTestServer())
afterAll(() => stopTestServer())

/**
 * The order matters: the server returns the jars and the jar changes of an edit in this order, and
 * the expected amounts below are matched by position.
 */
const JARS = ['necessities', 'play', 'education', 'financial-freedom', 'long-term', 'give']

const GET_JARS = `query ($id: String!) { budgetJarsByAcctProfile(accountProfileId: $id) { type amount } }`

/**
 * Returns bare amounts without the jar types, so position 1 is the play jar and position 5 the
 * give jar.
 */
async function jarAmounts(person: TestUser, id: string) {
  const { data } = await sendRequest(person.token, GET_JARS, { id })
  return data.budgetJarsByAcctProfile.map((jar: { amount: number }) => jar.amount)
}

const UPDATE = `mutation ($_id: String, $transaction: TransactionInput) {
  updateTransaction(_id: $_id, transaction: $transaction) { amount type category tags }
}`

/**
 * Fields that are left out of `transaction` keep their values. Returns the whole response, so that
 * a test can check either `data` or `error`.
 */
const update = (person: TestUser, _id: string, transaction: object) =>
  sendRequest(person.token, UPDATE, { _id, transaction })

const remove = (person: TestUser, id: string) =>
  sendRequest(person.token, `mutation { deleteTransaction(_id: "${id}") { isSuccess } }`)

const GET_HISTORY = `query ($id: String) { transactionDetail(_id: $id) { budgets { type amount } editHistory {
  type userProfileName editDetail {
    info { before { amount } after { amount } } category { after } tags { before added removed }
    transactionType { before after } jarBudgeting { type } splitFor { after { amount } }
  }
} } }`

/**
 * Returns the edits with the newest first, so the entry for the creation comes last.
 */
async function history(person: TestUser, id: string) {
  const { data } = await sendRequest(person.token, GET_HISTORY, { id })
  return data.transactionDetail.editHistory
}

test('updates the jars when a transaction is created, edited or deleted', async () => {
  const { people, profileId: accountProfileId } = await createSharedProfile('FAMILY', ['An'])
  const [an] = people
  // The shares are rounded to hundredths: 55 + 4 × 10 + 5 makes 100, and the remaining 0.01 goes
  // to the last jar.
  const income = await recordTransaction(an, { accountProfileId, type: 'INCOME', amount: 100.01 })
  expect(await jarAmounts(an, accountProfileId)).toEqual([55, 10, 10, 10, 10, 5.01])

  const expense = await recordTransaction(an, { accountProfileId, amount: 20, category: 'play' })
  expect(await jarAmounts(an, accountProfileId)).toEqual([55, -10, 10, 10, 10, 5.01])

  // The edit first has to undo the old expense: play returns from -10 to 10, and give drops from
  // 5.01 to 0.01.
  await update(an, expense, { category: 'give', amount: 5 })
  expect(await jarAmounts(an, accountProfileId)).toEqual([55, 10, 10, 10, 10, 0.01])

  // Turning the income into an expense takes its whole split back out of the jars and then charges
  // 100.01 to necessities. Give loses its 5.01 and keeps only the expense of 5, so it ends at -5.
  await update(an, income, { type: 'EXPENSE', category: 'necessities', budgets: [] })
  expect(await jarAmounts(an, accountProfileId)).toEqual([-100.01, 0, 0, 0, 0, -5])

  // Both transactions are expenses by now, so deleting them returns 100.01 to necessities and 5 to
  // give.
  for (const id of [income, expense]) await remove(an, id)
  expect(await jarAmounts(an, accountProfileId)).toEqual([0, 0, 0, 0, 0, 0])
})

test('records a payment once if the request is repeated, even after an edit or deletion', async () => {
  const { people, profileId: accountProfileId } = await createSharedProfile('FAMILY', [
    'Tam',
    'Uyen',
  ])
  const [tam, uyen] = people
  const coffee = { accountProfileId, amount: 20, date: Date.UTC(2025, 0, 2) }
  // The payments differ only in the person and in `paymentId`, which is `unknown` so that the test
  // can also send a number.
  const pay = (person: TestUser, paymentId?: unknown) =>
    recordTransaction(person, coffee, undefined, { paymentId })
  const id = await pay(tam, 'coffee')
  // A payment id counts per person, so Uyen's 'coffee' is a new payment. Without an id, two equal
  // requests are two payments. That makes five different transactions.
  const others = [await pay(uyen, 'coffee'), await pay(tam, 'tea'), await pay(tam), await pay(tam)]
  expect(new Set([id, ...others]).size).toBe(5)
  // An id must be a string of limited length. A bad one is refused instead of being ignored, which
  // would record the payment without protection against repeats.
  for (const wrong of [7, 'x'.repeat(2000)]) {
    await expect(pay(tam, wrong)).rejects.toThrow('Bad request')
  }

  await update(uyen, id, { amount: 25 })
  expect(await pay(tam, 'coffee')).toBe(id)
  await remove(tam, id)
  expect(await pay(tam, 'coffee')).toBe(id)
  // The array must have exactly three entries, so the repeated requests have added nothing to the
  // history. The empty object stands for the creation.
  expect(await history(tam, id)).toMatchObject([{ type: 'delete' }, { type: 'info' }, {}])
})

test('lists only the changes in the history that the user has made', async () => {
  const { people, profileId: accountProfileId } = await createSharedProfile('FAMILY', [
    'Binh',
    'Chi',
  ])
  const [binh, chi] = people
  const id = await recordTransaction(binh, { accountProfileId, amount: 9, tags: ['a', 'b'] })
  // Repeats the stored values, as a client does that sends back a whole form. The edit must still
  // be listed as 'tags' and not as 'multi-fields'.
  const sentBack = {
    amount: 9,
    category: 'necessities',
    description: '',
    budgets: [],
    splitFor: [],
  }
  await update(chi, id, { ...sentBack, tags: ['b', 'c'] })
  // A new type needs a new category too, but the history lists this as a change of the type alone,
  // with `category` null.
  await update(chi, id, { type: 'INCOME', category: 'active-income', budgets: [] })
  await update(binh, id, { amount: 12, category: 'passive-income' })
  // The amount is already 12, so this update must not add an entry. The creation and the four real
  // changes make five entries.
  await update(binh, id, { amount: 12 })
  // Puts the whole income into one jar. The entry must name all six jars, not just the one that
  // was sent.
  const budgets = [{ type: 'play', amount: 15 }]
  await update(chi, id, { amount: 15, budgets })

  // The history is compared with `toEqual`, so a detail that has not changed must be null. Spread
  // this first, so that the real changes of an entry override it.
  const nothing = {
    info: null,
    category: null,
    tags: null,
    transactionType: null,
    jarBudgeting: null,
    splitFor: null,
  }
  expect(await history(binh, id)).toEqual([
    {
      type: 'multi-fields',
      userProfileName: 'Chi',
      editDetail: {
        ...nothing,
        info: { before: { amount: 12 }, after: { amount: 15 } },
        jarBudgeting: JARS.map((type) => ({ type })),
      },
    },
    {
      type: 'multi-fields',
      userProfileName: 'Binh',
      editDetail: {
        ...nothing,
        info: { before: { amount: 9 }, after: { amount: 12 } },
        category: { after: 'passive-income' },
      },
    },
    {
      type: 'transaction-type',
      userProfileName: 'Chi',
      editDetail: { ...nothing, transactionType: { before: 'EXPENSE', after: 'INCOME' } },
    },
    {
      type: 'tags',
      userProfileName: 'Chi',
      editDetail: { ...nothing, tags: { before: ['a', 'b'], added: ['c'], removed: ['a'] } },
    },
    { type: 'new', userProfileName: 'Binh', editDetail: null },
  ])
})

describe('in a group', () => {
  let an: TestUser
  let binh: TestUser
  let chi: TestUser
  let accountProfileId: string

  // Call this only inside tests, because the members are not assigned until `beforeAll` has run.
  const split = (amounts: [TestUser, number][]) =>
    amounts.map(([{ id }, amount]) => ({ memberId: id, amount }))

  beforeAll(async () => {
    // The variables do not match the names that the server shows: `an` is Hoa, `binh` is Khanh and
    // `chi` is Lan.
    const group = await createSharedProfile('GROUP', ['Hoa', 'Khanh', 'Lan'])
    ;[an, binh, chi] = group.people
    accountProfileId = group.profileId
  })

  test('calculates debts from bills and from money that was sent', async () => {
    const shares = split([
      [an, 10],
      [binh, 20],
      [chi, 30],
    ])
    const dinner = await recordTransaction(an, { accountProfileId, amount: 60, splitFor: shares })
    await recordTransaction(binh, { accountProfileId, amount: 8, splitFor: split([[an, 8]]) })
    const recipient = { memberId: an.id }
    await recordTransaction(chi, { accountProfileId, type: 'SEND_MONEY', amount: 35, recipient })

    const LIST = `query ($id: String, $paidFor: [String]) { filterTransactions(
      filterSortParams: { filter: { accountProfileId: $id, paidFor: $paidFor }, sortGroup: { sortBy: 2, orderBy: 21 } }
      pagination: { page: 1, limit: 2 }
    ) {
      nextPage totalExpense totalPaidBy totalPaidFor totalSend totalReceived totalDebt totalReceivable
      transactionGroups { transactions { amount paidBy { userProfileName amount } } }
    } }`
    const mine = await sendRequest(an.token, LIST, { id: accountProfileId })
    // Hoa's expenses are her own shares, 10 + 8. Khanh owes her 20 for the dinner, less the 8 he
    // paid for her, which leaves 12. Lan owed 30 but sent 35, so Hoa owes her 5. Debts to
    // different members are not offset against each other. The bill of 8 is the third by amount,
    // so it falls on page 2.
    expect(mine.data.filterTransactions).toEqual({
      nextPage: 2,
      totalExpense: 18,
      totalPaidBy: 60,
      totalPaidFor: 8,
      totalSend: 0,
      totalReceived: 35,
      totalDebt: 5,
      totalReceivable: 12,
      transactionGroups: [
        {
          transactions: [
            { amount: 60, paidBy: { userProfileName: 'Hoa', amount: 10 } },
            { amount: 35, paidBy: null },
          ],
        },
      ],
    })
    const forChi = await sendRequest(an.token, LIST, { id: accountProfileId, paidFor: [chi.id] })
    // Chi has sent more than her share, and Binh's share of the same dinner is left out.
    expect(forChi.data.filterTransactions).toMatchObject({ nextPage: null, totalReceivable: 0 })

    // No shares are sent along, and the stored ones add up to 60, not 61.
    expect(await update(binh, dinner, { amount: 61 })).toEqual({ error: 'Bad request' })
    expect(await update(binh, dinner, { description: 'mine' })).toEqual({ error: 'Not allowed' })
    // A member who did not record the bill may still change its tags. Sending the same amount and
    // shares again does not count as changing them.
    const { data } = await update(binh, dinner, { amount: 60, splitFor: shares, tags: ['food'] })
    expect(data.updateTransaction.tags).toEqual(['food'])
  })

  test('lists new shares in the history unless an amount is still split evenly', async () => {
    // Derives the amount from the shares, so that the two always agree. Needs at least one amount,
    // since `reduce` has no initial value.
    const shared = (...amounts: number[]) => ({
      amount: amounts.reduce((one, other) => one + other),
      splitFor: split([an, binh, chi].map((person, place) => [person, amounts[place] ?? 0])),
    })
    // 10 cannot be divided evenly by three, so a difference of 0.01 between shares still counts as
    // an even split.
    const id = await recordTransaction(an, { accountProfileId, ...shared(3.33, 3.33, 3.34) })
    // 840 is again split evenly, so the history lists only the new amount. The next update is
    // uneven and must list the shares as well.
    await update(an, id, shared(280, 280, 280))
    await update(an, id, shared(200, 600, 100))
    expect(await history(an, id)).toMatchObject([
      {
        type: 'multi-fields',
        editDetail: { info: {}, splitFor: { after: [{}, { amount: 600 }, {}] } },
      },
      { type: 'info', editDetail: { splitFor: null } },
      { type: 'new' },
    ])
  })

  test('still shows a bill to a member who is no longer part of it', async () => {
    const splitFor = split([
      [an, 5],
      [binh, 5],
    ])
    const id = await recordTransaction(an, {
      accountProfileId,
      amount: 10,
      splitFor,
      description: 'Taxi',
    })
    // The amount stays 10, so the remaining share has to cover all of it.
    await update(an, id, { splitFor: split([[an, 10]]) })
    const LIST = `query ($id: String, $past: Boolean) { filterTransactions(
      filterSortParams: { filter: { accountProfileId: $id, showNoLongerInvolved: $past }, searchText: "taxi" }
      pagination: { page: 1 }
    ) { transactionGroups { transactions { isNoLongerInvolvedUser } } } }`
    // The search keeps the bills of the earlier tests out of the result, and finds 'Taxi' although
    // the case differs.
    const found = async (past: boolean) => {
      const { data } = await sendRequest(binh.token, LIST, { id: accountProfileId, past })
      return data.filterTransactions.transactionGroups
    }
    expect(await found(false)).toEqual([])
    expect(await found(true)).toEqual([{ transactions: [{ isNoLongerInvolvedUser: true }] }])
  })
})

test('allows former members only in bills that they are already part of', async () => {
  const { people, profileId: accountProfileId } = await createSharedProfile('GROUP', [
    'Phuc',
    'Quy',
    'Son',
  ])
  const [payer, left, other] = people
  // Everyone has a share of 10, so the amount always equals the sum of the shares, and a refusal
  // cannot come from a wrong total.
  const shared = (...members: TestUser[]) => ({
    accountProfileId,
    amount: 10 * members.length,
    splitFor: members.map(({ id }) => ({ memberId: id, amount: 10 })),
  })
  const old = await recordTransaction(payer, shared(payer, left))
  const without = await recordTransaction(payer, shared(payer, other))
  const place = `accountProfileId: "${accountProfileId}", emailAddr: "${left.address}"`
  // Both bills must be recorded before this, since a new bill with a former member is refused.
  await sendRequest(left.token, `mutation { leaveAccountProfilePartner(${place}) { isSuccess } }`)

  await expect(recordTransaction(payer, shared(payer, left))).rejects.toThrow('Bad request')
  expect(await update(payer, without, shared(payer, left))).toEqual({ error: 'Bad request' })
  // The former member already has a share in this bill, so it can still be edited, even to add
  // another member.
  const corrected = await update(payer, old, shared(payer, left, other))
  expect(corrected.data.updateTransaction.amount).toBe(30)
})

// At -03:00 the two times are Sunday 30 June and Sunday 7 July, both at 23:00. They belong to
// weeks 26 and 27, and to months 6 and 7. In UTC, both would be Mondays in July.
test.each([
  ['week', 2, [{ week: 26 }, { week: 27 }]],
  ['month', 3, [{ month: 6 }, { month: 7 }]],
])('keeps each %s together when sorting by amount', async (name, groupBy, sections) => {
  const { people, profileId: accountProfileId } = await createSharedProfile('FAMILY', [name])
  const [reader] = people
  // In the time zone of the request, the first time is still on a Sunday in June.
  const days = ['2024-07-01T02:00Z', '2024-07-08T02:00Z'].map(Date.parse)
  // The days alternate: 9, 7 and 5 fall on the first, 8 and 6 on the second. Sorting by amount
  // alone would mix the sections.
  for (const [place, amount] of [9, 8, 7, 6, 5].entries()) {
    await recordTransaction(reader, { accountProfileId, amount, date: days[place % 2] })
  }
  const LIST = `query ($id: String, $groupBy: Int, $orderBy: Int, $page: Int) { filterTransactions(
    filterSortParams: {
      utcOffset: "-03:00", filter: { accountProfileId: $id },
      sortGroup: { sortBy: 2, orderBy: $orderBy, groupBy: $groupBy }
    }
    pagination: { page: $page, limit: 2 }
  ) { transactionGroups { groupId { week month } transactions { amount } } } }`
  const read = async (orderBy: number) => {
    const rows = []
    // Five transactions fill three pages of two. In descending order, the second page holds 5 and
    // 8, so it crosses from one section to the next.
    for (const page of [1, 2, 3]) {
      const { data } = await sendRequest(reader.token, LIST, {
        id: accountProfileId,
        groupBy,
        orderBy,
        page,
      })
      rows.push(...data.filterTransactions.transactionGroups)
    }
    return rows.flatMap(({ groupId, transactions }) =>
      transactions.map(({ amount }: { amount: number }) => [amount, groupId]),
    )
  }
  const [early, late] = sections
  expect(await read(21)).toMatchObject([
    [9, early],
    [7, early],
    [5, early],
    [8, late],
    [6, late],
  ])
  // The early section also comes first in ascending order, because it holds the smallest amount,
  // 5, as well as the largest.
  expect((await read(20)).map(([amount]) => amount)).toEqual([5, 7, 9, 6, 8])
})

test('warns once when a jar runs low or is overspent because of expenses in another currency', async () => {
  const { people, profileId: accountProfileId } = await createSharedProfile('FAMILY', ['Mai'])
  const [mai] = people
  const SAVE = `mutation ($id: String!, $budgetJars: [BudgetJarInput]) {
    updateBudgetJars(accountProfileId: $id, currency: "VND", budgetJars: $budgetJars) { isSuccess }
  }`
  // Only play and give have reminders turned on. Give receives the whole income split, so the
  // percentages add up to 100.
  const jars = JARS.map((type) => ({
    type,
    amount: 100_000,
    incomeAutoSplitPercent: type === 'give' ? 100 : 0,
    lowBudgetThreshold: { amount: 60_000, isReminded: type === 'play' || type === 'give' },
  }))
  await sendRequest(mai.token, SAVE, { id: accountProfileId, budgetJars: jars })
  // Leaves out the first jar, whose percentage is 0. The percentages still add up to 100, but the
  // list of jars is incomplete.
  expect(
    await sendRequest(mai.token, SAVE, { id: accountProfileId, budgetJars: jars.slice(1) }),
  ).toEqual({
    error: 'Bad request',
  })

  const play = { accountProfileId, category: 'play', currency: 'USD', amount: 1 }
  // Each expense takes 25,400 VND from the jar: 74,600, then 49,200, then 23,800. The second one
  // crosses the threshold of 60,000 and causes the warning. The third must not cause another.
  for (const _ of [1, 2, 3]) await recordTransaction(mai, play)
  expect(await jarAmounts(mai, accountProfileId)).toEqual([1e5, 23_800, 1e5, 1e5, 1e5, 1e5])
  // Takes 127,000 VND from a jar with 100,000. It passes the threshold and zero in one step, and
  // only the message about overspending may follow.
  await recordTransaction(mai, { ...play, category: 'give', amount: 5 })
  const LIST = `query ($id: String) { getChatList(chatFilter: { accountProfileId: $id }, pagination: { page: 1 }) {
    chatMessages { payload { payloadType texts } }
  } }`
  const { data } = await sendRequest(mai.token, LIST, { id: accountProfileId })
  const warnings = data.getChatList.chatMessages
    .flatMap((message: { payload: { payloadType: string; texts: string[] }[] }) => message.payload)
    .filter(({ payloadType }: { payloadType: string }) => payloadType === 'LOW_BUDGET_WARNING')
    .map(({ texts }: { texts: string[] }) => texts[0])
  // Sorted by text, so the test does not depend on the order of the chat messages.
  expect(warnings.sort()).toEqual([
    'The Give jar is overspent by 27,000 VND.',
    'The Play jar is running low: 49,200 VND left.',
  ])
})
