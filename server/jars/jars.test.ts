/*
 * Tests the budget jars through GraphQL requests to a test server that all tests share, while each
 * test creates its own people and profile. Most of them load the jars, change a copy and save it,
 * often from a state that is outdated by then. The save helper compares the copy with the loaded
 * jars to work out the edit times and former values, and a later load shows which changes the
 * server accepted. The last test covers the proposed split of an income.
 */
import { sendRequest, startTestServer, stopTestServer, type TestUser } from '../test/clients.ts'
import { createSharedProfile, recordTransaction } from '../test/records.ts'

beforeAll(() => startTestServer())
afterAll(() => stopTestServer())

/**
 * A jar as the API returns it, with a single amount in the main currency. The server stores an
 * amount for each currency instead.
 */
interface Jar {
  _id: string
  type: string
  amount: number
  incomeAutoSplitPercent: number
  lowBudgetThreshold: { amount: number; isReminded: boolean }
}

const JARS = `query ($id: String!) { budgetJarsByAcctProfile(accountProfileId: $id) {
  _id type amount incomeAutoSplitPercent lowBudgetThreshold { amount isReminded }
} }`
const SAVE = `mutation ($id: String!, $currency: String!, $budgetJars: [BudgetJarInput]) {
  updateBudgetJars(accountProfileId: $id, currency: $currency, budgetJars: $budgetJars) { isSuccess }
}`
const SET_CURRENCY = `mutation ($id: String!, $code: String) {
  updateAccountProfile(_id: $id, currencies: [{ code: $code, type: "DEFAULT" }]) { _id }
}`

const PROPOSE = `query ($id: String!, $income: Float, $transactionId: String) {
  incomeJarBudgeting(accountProfileId: $id, incomeAmount: $income, transactionId: $transactionId) {
    initialAmount addAmount
  }
}`

/**
 * The jars come in a fixed order, which the tests rely on: index 0 is `necessities`, 1 is `play`
 * and 5 is `give`.
 */
const load = async ({ token }: TestUser, id: string): Promise<Jar[]> =>
  (await sendRequest(token, JARS, { id })).data.budgetJarsByAcctProfile

/** Returns the values of the jars by their names in `editTimes` and `replaces`. */
const getFields = (jars: Jar[]): [string, unknown][] => [
  ['percent', JSON.stringify(jars.map((jar) => jar.incomeAutoSplitPercent))],
  ...jars.flatMap(({ type, amount, lowBudgetThreshold: { amount: threshold, isReminded } }) =>
    Object.entries({ amount, threshold, isReminded }).map(([name, value]): [string, unknown] => [
      `${type} ${name}`,
      value,
    ]),
  ),
]

/** Saves all jars as the app does. Sends the time of the edit and the former value for each changed field. */
function save(
  { token }: TestUser,
  id: string,
  currency: string,
  shown: Jar[],
  budgetJars: Jar[],
  time = Date.now(),
) {
  // The percentages of all jars count as one field. They are compared as JSON text, because `!==`
  // would treat two arrays with the same numbers as different.
  const newValues = new Map(getFields(budgetJars))
  const changed = getFields(shown).filter(([name, value]) => newValues.get(name) !== value)
  const editTimes = Object.fromEntries(changed.map(([name]) => [name, time]))
  const replaces = Object.fromEntries(changed.map(([name, value]) => [name, [value]]))
  return sendRequest(token, SAVE, { id, currency, budgetJars }, { editTimes, replaces })
}

/**
 * Returns copies, so that `shown` keeps the loaded values and can still be compared when saving. A
 * nested `lowBudgetThreshold` is replaced as a whole.
 */
const change = (jars: Jar[], type: string, changes: Partial<Jar>) =>
  jars.map((jar) => (jar.type === type ? { ...jar, ...changes } : jar))

const amounts = (jars: Jar[]) => jars.map((jar) => jar.amount)

test('keeps the money and thresholds of the jars when the main currency changes', async () => {
  const { people, profileId: id } = await createSharedProfile('FAMILY', ['An'])
  const [an] = people
  const income = await recordTransaction(an, {
    accountProfileId: id,
    type: 'INCOME',
    amount: 10_000_000,
  })
  const lowBudgetThreshold = { amount: 50_000, isReminded: true }
  const shown = await load(an, id)
  await save(an, id, 'VND', shown, change(shown, 'play', { lowBudgetThreshold }))
  const before = await load(an, id)

  await sendRequest(an.token, SET_CURRENCY, { id, code: 'BTC' })
  // Even the largest share, 55% of the income or 5,500,000 VND, is less than a hundredth of a
  // bitcoin and is shown as 0.
  const inBitcoins = await load(an, id)
  expect(amounts(inBitcoins)).toEqual([0, 0, 0, 0, 0, 0])
  // The app also sends all amounts as they were shown, in this case 0.
  await save(an, id, 'BTC', inBitcoins, change(inBitcoins, 'give', { lowBudgetThreshold }))
  await sendRequest(an.token, SET_CURRENCY, { id, code: 'VND' })
  expect(amounts(await load(an, id))).toEqual(amounts(before))
  expect((await load(an, id))[1]).toEqual(before[1])

  // Deleting the income brings the jars back to exactly 0 only if their money was still stored in
  // VND and not overwritten by the zeros shown in bitcoins.
  await sendRequest(an.token, `mutation { deleteTransaction(_id: "${income}") { isSuccess } }`)
  expect(amounts(await load(an, id))).toEqual([0, 0, 0, 0, 0, 0])
})

test('does not undo an expense when jars are saved that were loaded before', async () => {
  const { people, profileId: id } = await createSharedProfile('FAMILY', ['Binh', 'Chi'])
  const [binh, chi] = people
  await recordTransaction(binh, { accountProfileId: id, type: 'INCOME', amount: 1000 })
  const shown = await load(binh, id)
  await recordTransaction(chi, { accountProfileId: id, category: 'play', amount: 30 })
  // The income was split into 550, 100, 100, 100, 100 and 50. This request still contains 100 for
  // `play`, although the expense has reduced it to 70, but only the amount of `give` is marked as
  // edited.
  await save(binh, id, 'VND', shown, change(shown, 'give', { amount: 60 }))
  expect(amounts(await load(binh, id))).toEqual([550, 70, 100, 100, 100, 60])

  // The new amount is ignored, because it was based on the amount before the expense.
  await save(binh, id, 'VND', shown, change(shown, 'play', { amount: 120 }))
  expect(amounts(await load(binh, id))[1]).toBe(70)
  const present = await load(binh, id)
  // This time the former value is 70, which matches the present amount, so the new one is
  // accepted.
  await save(binh, id, 'VND', present, change(present, 'play', { amount: 120 }))
  expect(amounts(await load(binh, id))[1]).toBe(120)
})

test('keeps the settings of both members when they save different ones', async () => {
  const { people, profileId: id } = await createSharedProfile('FAMILY', ['Giang', 'Hoa'])
  const [giang, hoa] = people
  const shown = await load(giang, id)
  // Raising `necessities` from 55 to 60 needs `give` to go from 5 to 0, because the percentages
  // must add up to 100.
  const split = change(shown, 'necessities', { incomeAutoSplitPercent: 60 })
  await save(hoa, id, 'VND', shown, change(split, 'give', { incomeAutoSplitPercent: 0 }))
  const lowBudgetThreshold = { amount: 70, isReminded: true }
  // This request and the next contain the old percentages again. They are not marked as edited, so
  // the split saved before must survive.
  await save(hoa, id, 'VND', shown, change(shown, 'play', { lowBudgetThreshold }))
  await save(giang, id, 'VND', shown, change(shown, 'give', { amount: 5 }))
  // An earlier edit of the threshold arrives late.
  const editTimes = { 'play threshold': Date.now() - 60_000 }
  // The jars in this request have a threshold of 0 for `play`. Accepting it would erase the 70
  // that was saved with a later time.
  await sendRequest(giang.token, SAVE, { id, currency: 'VND', budgetJars: shown }, { editTimes })

  const jars = await load(giang, id)
  expect(jars.map((jar) => jar.incomeAutoSplitPercent)).toEqual([60, 10, 10, 10, 10, 0])
  expect(jars[1]?.lowBudgetThreshold).toEqual(lowBudgetThreshold)
  expect(amounts(jars)).toEqual([0, 0, 0, 0, 0, 5])
})

test('does not undo later edits or expenses when a request arrives late or twice', async () => {
  const { people, profileId: id } = await createSharedProfile('FAMILY', ['Khanh', 'Linh'])
  const [khanh, linh] = people
  const shown = await load(khanh, id)
  const start = Date.now() - 60_000
  const warning = (amount: number) => ({ lowBudgetThreshold: { amount, isReminded: true } })
  // By default, `play` and `give` have 10 and 5 percent. Sharing out the same 15 between them
  // keeps the total at 100.
  const split = (percent: number) =>
    change(change(shown, 'play', { incomeAutoSplitPercent: percent }), 'give', {
      incomeAutoSplitPercent: 15 - percent,
    })
  // The edit of second 2 is sent before the edit of second 1, so the values 70 and 5 must win
  // although they arrive first.
  for (const [second, amount, percent] of [
    [2, 70, 5],
    [1, 50, 15],
  ] as const) {
    const time = start + second * 1000
    await save(linh, id, 'VND', shown, change(shown, 'play', warning(amount)), time)
    await save(linh, id, 'VND', shown, split(percent), time)
  }
  const latest = await load(khanh, id)
  expect(latest[1]).toMatchObject({ incomeAutoSplitPercent: 5, ...warning(70) })
  expect(latest[5]?.incomeAutoSplitPercent).toBe(10)

  // The edit is dated before the thresholds and percentages above, but it is still accepted the
  // first time, because times are compared for each field separately.
  const setAmount = () =>
    save(khanh, id, 'VND', shown, change(shown, 'play', { amount: 100 }), start)
  await setAmount()
  await recordTransaction(linh, { accountProfileId: id, category: 'play', amount: 100 })
  // The expense has brought the jar from 100 back to 0, which is also the former value in this
  // repeated request. Comparing amounts therefore cannot detect the repetition. Only the time of
  // the edit, which is before the expense, keeps the jar at 0.
  await setAmount()
  expect(amounts(await load(linh, id))[1]).toBe(0)
})

test('saves an amount although a payment from that jar got another note since', async () => {
  const { people, profileId: id } = await createSharedProfile('FAMILY', ['Minh'])
  const [minh] = people
  const payment = { accountProfileId: id, category: 'play', amount: 10, currency: 'USD' }
  const lunch = await recordTransaction(minh, payment)
  const shown = await load(minh, id)
  // Setting the amount replaces all money of the jar with one entry in VND, so the entry in USD
  // that the payment created is gone when its note changes.
  await save(minh, id, 'VND', shown, change(shown, 'play', { amount: 100 }))
  const present = await load(minh, id)
  // Taken before the note changes, so that the save below counts as the older edit. It must be
  // accepted anyway, because a new note does not move any money.
  const time = Date.now()
  const setNote = `mutation { updateTransaction(_id: "${lunch}", transaction: { description: "Lunch" }) { _id } }`
  await sendRequest(minh.token, setNote)
  await save(minh, id, 'VND', present, change(present, 'play', { amount: 200 }), time)
  expect(amounts(await load(minh, id))[1]).toBe(200)
})

test('saves jars whose amount is too large to be entered in the main currency', async () => {
  const { people, profileId: id } = await createSharedProfile('FAMILY', ['Dung'])
  const [dung] = people
  const most = { accountProfileId: id, amount: 9_999_999_999.99, currency: 'USD', category: 'play' }
  await recordTransaction(dung, { ...most, type: 'EXPENSE' })
  const before = await load(dung, id)
  // The request also sends back the huge negative amount of `play`. It equals the amount shown, so
  // the server must keep the stored money instead of parsing the number as a new entry.
  expect(
    (await save(dung, id, 'VND', before, change(before, 'give', { amount: 5 }))).error,
  ).toBeUndefined()
  expect(amounts(await load(dung, id))).toEqual([0, before[1]?.amount, 0, 0, 0, 5])
})

test('proposes the recorded split when an income is edited', async () => {
  const { people, profileId: id } = await createSharedProfile('FAMILY', ['Em'])
  const [em] = people
  const budgets = [
    { type: 'play', amount: 700.01 },
    { type: 'give', amount: 299.99 },
  ]
  const income = { accountProfileId: id, type: 'INCOME', amount: 1000, budgets }
  const transactionId = await recordTransaction(em, income)
  const propose = async (income: number, transactionId?: string) =>
    (
      await sendRequest(em.token, PROPOSE, { id, income, transactionId })
    ).data.incomeJarBudgeting.map((part: { initialAmount: number; addAmount: number }) => [
      part.initialAmount,
      part.addAmount,
    ])

  // The jars are shown without the edited income, so they start at 0, and its recorded split is
  // proposed instead of the default percentages.
  expect(await propose(1000, transactionId)).toEqual([
    [0, 0],
    [0, 700.01],
    [0, 0],
    [0, 0],
    [0, 0],
    [0, 299.99],
  ])
  // A different amount no longer fits the recorded split, so `play` gets its 10 percent of 2000.
  expect((await propose(2000, transactionId))[1]).toEqual([0, 200])
  // Without a transaction id, this is a new income: the recorded one stays in the jar, and 10
  // percent of 1000 is added.
  expect((await propose(1000))[1]).toEqual([700.01, 100])

  // If only the amount is edited, the proportions of the split stay the same.
  const correct = `mutation { updateTransaction(_id: "${transactionId}", transaction: { amount: 100 }) { _id } }`
  await sendRequest(em.token, correct)
  // A tenth of 700.01 and 299.99 is 70.001 and 29.999, which are rounded to 70 and 30 and still
  // add up to 100.
  expect(amounts(await load(em, id))).toEqual([0, 70, 0, 0, 0, 30])
})
