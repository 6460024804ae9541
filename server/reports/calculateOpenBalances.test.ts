/*
 * Tests the debts between group members through the API, from recorded transactions to the totals
 * that clients read. `readDebts` asks for the same debts in several ways and fails if they differ,
 * so each test that calls it also checks that the queries agree. The first tests cover how
 * repayments count in each month, and the last two cover members who have left the group.
 */
import {
  sendRequest,
  signUp,
  startTestServer,
  stopTestServer,
  type TestUser,
} from '../test/clients.ts'
import {
  addMember,
  createProfile,
  createSharedProfile,
  recordTransaction,
} from '../test/records.ts'

beforeAll(() => startTestServer())
afterAll(() => stopTestServer())

const DEBTS = `query (
  $profile: AccountProfileInputForTotalAmount!, $period: TimeRangeInput!, $params: TransactionReportInput!
  $filter: TransactionFilterSortInput!, $withMembers: TransactionFilterSortInput!
) {
  home: homePageAccountProfileMemberDebtAmountToOthersReport(
    accountProfile: $profile, timeRange: $period
  ) { totalDebtAmount }
  homeToo: homePageAccountProfileMemberReceivableAmountFromOthersReport(
    accountProfile: $profile, timeRange: $period
  ) { totalReceivableAmount }
  transactionReport(params: $params) { reportFilter { _id debt receivable } }
  history: filterTransactions(filterSortParams: $filter, pagination: {}) { totalDebt totalReceivable }
  debtsLookedInto: filterTransactions(filterSortParams: $withMembers, pagination: {}) {
    totalDebt totalReceivable
  }
}`

interface Period {
  from?: number
  to?: number
}
/**
 * Both ends belong to the period, so it stops one millisecond before the next month. Months count
 * from 0 in `Date.UTC`, so 11 is December.
 */
const december = { from: Date.UTC(2025, 11, 1), to: Date.UTC(2026, 0, 1) - 1 }
const january = { from: Date.UTC(2026, 0, 1), to: Date.UTC(2026, 1, 1) - 1 }

/** Returns the debts, and checks that the home page, the report and the history show the same. */
async function readDebts(
  { token }: TestUser,
  others: TestUser[],
  profileId: string,
  period: Period,
) {
  const filter = { accountProfileId: profileId, ...period }
  const ids = others.map(({ id }) => id)
  // Names all the given members in every role. Such a filter leaves none of them out, so the
  // totals must equal those without it.
  const roles = { paidBy: ids, paidFor: ids, sentTo: ids, receivedFrom: ids }
  const { data } = await sendRequest(token, DEBTS, {
    profile: { _id: profileId },
    period,
    params: { filter },
    filter: { filter },
    withMembers: { filter: { ...filter, ...roles } },
  })
  const { totalDebt: debt, totalReceivable: receivable } = data.history
  expect(data.debtsLookedInto).toEqual(data.history)
  expect([data.home.totalDebtAmount, data.homeToo.totalReceivableAmount]).toEqual([
    debt,
    receivable,
  ])
  const rows: { debt: number; receivable: number }[] = data.transactionReport.reportFilter
  // The report has separate rows, so their sum is what has to match the totals of the history.
  const inReport = (side: 'debt' | 'receivable') => rows.reduce((sum, row) => sum + row[side], 0)
  expect([inReport('debt'), inReport('receivable')]).toEqual([debt, receivable])
  return { debt, receivable }
}

test('counts a debt that was paid back as settled in every period', async () => {
  const { people, profileId } = await createSharedProfile('GROUP', ['An', 'Binh', 'Chi'])
  const [an, binh, chi] = people
  const spend = (payer: TestUser, date: number, shares: [TestUser, number][]) =>
    recordTransaction(payer, {
      accountProfileId: profileId,
      date,
      amount: shares.reduce((total, [, amount]) => total + amount, 0),
      splitFor: shares.map(([{ id }, amount]) => ({ memberId: id, amount })),
    })
  // An pays 60 and keeps a share of 20, so Binh and Chi owe An 20 each.
  await spend(an, december.from, [
    [an, 20],
    [binh, 20],
    [chi, 20],
  ])
  const recipient = { memberId: an.id }
  const back = { accountProfileId: profileId, type: 'SEND_MONEY', amount: 20, recipient }
  await recordTransaction(binh, { ...back, date: january.from })
  // Chi pays 30 for An while still owing 20, which turns the balance around: An now owes Chi 10.
  await spend(chi, january.from, [[an, 30]])

  const nothing = { debt: 0, receivable: 0 }
  // The empty period sets no limits and covers all transactions.
  for (const period of [december, january, {}]) {
    expect(await readDebts(binh, [an, chi], profileId, period)).toEqual(nothing)
  }
  // Chi owed 20 from December, and paid 30 for An in January.
  expect(await readDebts(an, [binh, chi], profileId, december)).toEqual(nothing)
  // The 30 from January first cancels the 20 still open from December, and the remaining 10 is
  // January's debt. That is also why December is settled in the check above.
  expect(await readDebts(an, [binh, chi], profileId, january)).toEqual({ debt: 10, receivable: 0 })
  expect(await readDebts(chi, [an, binh], profileId, january)).toEqual({ debt: 0, receivable: 10 })
  expect(await readDebts(an, [binh, chi], profileId, {})).toEqual({ debt: 10, receivable: 0 })
})

describe('the open balance of a month', () => {
  let dung: TestUser
  let lan: TestUser

  beforeAll(async () => {
    dung = await signUp('Dung')
    lan = await signUp('Lan')
  })

  /**
   * A step such as "32 sent -100" has a day, counted from the start of December, and an amount. Dung paid or
   * sent positive amounts to Lan, and Lan paid or sent negative ones to Dung.
   */
  test.each<[story: string, steps: string, open: [december: number, january: number, all: number]]>(
    [
      [
        'rent is paid back when the next rent is due',
        '1 paid 300, 32 sent -300, 36 paid 50',
        [0, 50, 50],
      ],
      [
        'rent is paid back late in every month',
        '1 paid 9, 32 sent -9, 33 paid 9, 63 sent -9, 64 paid 9',
        [0, 0, 9],
      ],
      ['lunch is paid back at once', '1 paid 300, 40 paid 10, 40 sent -10', [300, 0, 300]],
      ['too much is paid back', '1 paid 300, 32 sent -320, 36 paid 5', [0, -15, -15]],
      ['a part is paid back', '1 paid 300, 32 sent -100, 36 paid 50', [200, 50, 250]],
      ['two months are paid back', '-9 paid 300, 1 paid 20, 32 sent -310, 36 paid 7', [0, 7, 17]],
      ['both members pay while rent is open', '1 paid 300, 32 paid -60, 36 paid 60', [300, 0, 300]],
    ],
  )('is correct when %s', async (_, steps, open) => {
    // All cases share the two users, so each one needs a profile of its own to keep the balances
    // apart.
    const accountProfileId = await createProfile(dung, 'GROUP')
    await addMember(dung, lan, accountProfileId)
    for (const step of steps.split(', ')) {
      // Days outside December carry over in `Date.UTC`: day 32 is 1 January, 63 is 1 February and
      // -9 is 21 November.
      const [day, action, change] = step.split(' ')
      // The sign only selects who acts. "32 sent -300" makes Lan send 300 to Dung, and the
      // recorded amount is positive.
      const [actor, other] = Number(change) > 0 ? [dung, lan] : [lan, dung]
      const amount = Math.abs(Number(change))
      await recordTransaction(actor, {
        accountProfileId,
        amount,
        date: Date.UTC(2025, 11, Number(day)),
        ...(action === 'paid'
          ? { splitFor: [{ memberId: other.id, amount }] }
          : { type: 'SEND_MONEY', recipient: { memberId: other.id } }),
      })
    }
    const balances = []
    // The order must match that of the `open` tuple: December, January, all time.
    for (const period of [december, january, {}]) {
      const { debt, receivable } = await readDebts(dung, [lan], accountProfileId, period)
      // One signed number from Dung's view, positive if Lan owes. For "1 paid 300, 32 sent -320,
      // 36 paid 5", the 320 settles December's 300 and leaves -20, and the 5 paid in January
      // brings that to -15.
      balances.push(receivable - debt)
      // Lan must see the same amounts with the sides swapped.
      expect(await readDebts(lan, [dung], accountProfileId, period)).toEqual({
        debt: receivable,
        receivable: debt,
      })
    }
    expect(balances).toEqual(open)
  })
})

test('settles a debt to a member who has left the group, for both of them', async () => {
  const { people, profileId: accountProfileId } = await createSharedProfile('GROUP', [
    'Quang',
    'Yen',
  ])
  const [quang, yen] = people
  const splitFor = [{ memberId: quang.id, amount: 20 }]
  const bill = { accountProfileId, amount: 20, splitFor }
  // Collects the transactions that Yen may still see after leaving: this bill, and the repayment
  // below.
  const ids = [await recordTransaction(yen, bill)]
  const place = `accountProfileId: "${accountProfileId}", emailAddr: "${yen.address}"`
  await sendRequest(yen.token, `mutation { leaveAccountProfilePartner(${place}) { isSuccess } }`)
  expect(await readDebts(quang, [yen], accountProfileId, {})).toEqual({ debt: 20, receivable: 0 })

  // Quang pays this bill for himself, so it changes no debt. Its id is not collected, because Yen
  // must not see it.
  await recordTransaction(quang, bill)
  const recipient = { memberId: yen.id }
  ids.push(
    await recordTransaction(quang, { accountProfileId, type: 'SEND_MONEY', amount: 20, recipient }),
  )
  const settled = { debt: 0, receivable: 0 }
  expect(await readDebts(quang, [yen], accountProfileId, {})).toEqual(settled)
  expect(await readDebts(yen, [quang], accountProfileId, {})).toEqual(settled)

  // The former member sees the money, but not the other later transaction.
  const { data } = await sendRequest(
    yen.token,
    `{ filterTransactions(
      filterSortParams: { filter: { accountProfileId: "${accountProfileId}" } }, pagination: {}
    ) { transactionGroups { transactions { _id } } }
    transactionDetail(_id: "${ids[1]}") { recipient { userProfileName } } }`,
  )
  const listed = data.filterTransactions.transactionGroups[0].transactions
  // Both lists are sorted, as the order doesn't matter here. `ids.sort()` changes the array
  // itself, so it has to come after the query that reads `ids[1]`.
  expect(listed.map(({ _id }: { _id: string }) => _id).sort()).toEqual(ids.sort())
  expect(data.transactionDetail.recipient).toEqual({ userProfileName: 'Yen' })
  await yen.device.subscribe('mainChatMessages', { userId: yen.id, accountProfileId })
  // The repayment was made after Yen left, but it still has to reach Yen's chat.
  const news = yen.device.records('chat_history').map(({ payload }) => payload[0].editedTransaction)
  expect(news).toContainEqual(expect.objectContaining({ type: 'SEND_MONEY', amount: 20 }))
})

test('lets a former member pay back a debt once, but record nothing else', async () => {
  const { people, profileId: accountProfileId } = await createSharedProfile('GROUP', [
    'Hung',
    'Mai',
    'Nam',
  ])
  const [hung, mai, nam] = people
  // Mai owes Hung 20 from this bill and owes Nam nothing, which sets the limits for the payments
  // below.
  const bill = { accountProfileId, amount: 20, splitFor: [{ memberId: mai.id, amount: 20 }] }
  await recordTransaction(hung, bill)
  const place = `accountProfileId: "${accountProfileId}", emailAddr: "${mai.address}"`
  await sendRequest(hung.token, `mutation { removeAccountProfilePartner(${place}) { isSuccess } }`)

  const send = (amount: number, { id }: TestUser, paymentId?: string) => {
    const transfer = { accountProfileId, type: 'SEND_MONEY', amount, recipient: { memberId: id } }
    return recordTransaction(mai, transfer, undefined, { paymentId })
  }
  // The debt is 20, so 21 is just above the limit. Nam is owed nothing, so even a payment of 0 is
  // refused.
  await expect(send(21, hung)).rejects.toThrow('More than the debt')
  await expect(send(1, nam)).rejects.toThrow('More than the debt')
  await expect(send(0, nam)).rejects.toThrow('More than the debt')
  // A bill is refused with a different message, since a former member may not record one at all,
  // whatever the amount.
  await expect(recordTransaction(mai, bill)).rejects.toThrow('Not allowed')

  const paid = await send(20, hung, 'a')
  // Sending again with the same payment id returns the first transaction and records no second
  // one. Without that, this call would fail, because the debt is already paid.
  expect(await send(20, hung, 'a')).toBe(paid)
  // Has no payment id, so it counts as a new payment and finds no debt left.
  await expect(send(1, hung)).rejects.toThrow('More than the debt')
  const settled = { debt: 0, receivable: 0 }
  expect(await readDebts(mai, [hung], accountProfileId, {})).toEqual(settled)
  expect(await readDebts(hung, [mai], accountProfileId, {})).toEqual(settled)
  // Both the former member who paid and the member who was paid must get the message about the
  // payment.
  for (const { device, id: userId } of [mai, hung]) {
    await device.subscribe('mainChatMessages', { userId, accountProfileId })
    const news = device.records('chat_history').map(({ payload }) => payload[0].editedTransaction)
    expect(news).toContainEqual(expect.objectContaining({ _id: paid }))
  }
})
