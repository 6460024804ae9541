/*
 * Checks through a running server that the home page, the report and the history agree on who owes
 * whom, and that debts settled later no longer show in the period they came from. `debtsOf` asks
 * for all of these in one query and compares them before it returns a single pair of amounts. The
 * first test follows three members through two months, and the table then plays short stories
 * between two people and looks at each from both sides.
 */
import { ask, type Person, signUp, startTestServer, stopTestServer } from '../test/clients.ts'
import { createProfile, letJoin, record, shareProfile } from '../test/family.ts'

beforeAll(() => startTestServer())
afterAll(() => stopTestServer())

/**
 * Asks for the same debts in several ways at once, so that all answers describe the same state of
 * the data.
 */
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
 * Both ends belong to a period, so each one stops a millisecond before the next begins and no
 * transaction counts twice.
 */
const december = { from: Date.UTC(2025, 11, 1), to: Date.UTC(2026, 0, 1) - 1 }
const january = { from: Date.UTC(2026, 0, 1), to: Date.UTC(2026, 1, 1) - 1 }

/** What home, the report and the history say; each of them the same. */
async function debtsOf({ token }: Person, others: Person[], profileId: string, period: Period) {
  const filter = { accountProfileId: profileId, ...period }
  const ids = others.map(({ id }) => id)
  // Names all the others in every role. Such a filter must not change the debts, which the
  // comparison with the plain history checks below.
  const roles = { paidBy: ids, paidFor: ids, sentTo: ids, receivedFrom: ids }
  const { data } = await ask(token, DEBTS, {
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
  // The report has no total of its own here, so its rows are added up for the comparison.
  const inReport = (side: 'debt' | 'receivable') => rows.reduce((sum, row) => sum + row[side], 0)
  expect([inReport('debt'), inReport('receivable')]).toEqual([debt, receivable])
  return { debt, receivable }
}

test('who paid a debt back is owed nothing for it, in whatever period one looks', async () => {
  const { people, profileId } = await shareProfile('GROUP', ['An', 'Binh', 'Chi'])
  const [an, binh, chi] = people
  const spend = (payer: Person, date: number, shares: [Person, number][]) =>
    record(payer, {
      accountProfileId: profileId,
      date,
      amount: shares.reduce((total, [, amount]) => total + amount, 0),
      splitFor: shares.map(([{ id }, amount]) => ({ memberId: id, amount })),
    })
  // Binh and Chi now owe An 20 each. An's own 20 is owed to nobody.
  await spend(an, december.from, [
    [an, 20],
    [binh, 20],
    [chi, 20],
  ])
  const recipient = { memberId: an.id }
  const back = { accountProfileId: profileId, type: 'SEND_MONEY', amount: 20, recipient }
  // Binh's 20 settles December. In January alone it looks like money that An owes him, which is
  // the mistake this test guards against.
  await record(binh, { ...back, date: january.from })
  await spend(chi, january.from, [[an, 30]])

  const nothing = { debt: 0, receivable: 0 }
  for (const period of [december, january, {}]) {
    expect(await debtsOf(binh, [an, chi], profileId, period)).toEqual(nothing)
  }
  // Chi's share of December is part of what An has had from Chi since.
  expect(await debtsOf(an, [binh, chi], profileId, december)).toEqual(nothing)
  // Of the 30 that Chi paid for An, 20 goes against Chi's open share of December, so An owes only
  // 10.
  expect(await debtsOf(an, [binh, chi], profileId, january)).toEqual({ debt: 10, receivable: 0 })
  expect(await debtsOf(chi, [an, binh], profileId, january)).toEqual({ debt: 0, receivable: 10 })
  expect(await debtsOf(an, [binh, chi], profileId, {})).toEqual({ debt: 10, receivable: 0 })
})

describe('what is open from a month', () => {
  let dung: Person
  let lan: Person

  // Both accounts serve all the stories. Each story creates a new profile, which keeps its
  // balances apart from the others.
  beforeAll(async () => {
    dung = await signUp('Dung')
    lan = await signUp('Lan')
  })

  /** Days count from December on. Above zero Dung has paid for Lan or sent to her, and she owes it. */
  test.each<[story: string, steps: string, open: [december: number, january: number, all: number]]>(
    [
      [
        'a rent is paid back when the next is due',
        '1 paid 300, 32 sent -300, 36 paid 50',
        [0, 50, 50],
      ],
      ['so it goes on', '1 paid 9, 32 sent -9, 33 paid 9, 63 sent -9, 64 paid 9', [0, 0, 9]],
      ['lunch is paid back at once', '1 paid 300, 40 paid 10, 40 sent -10', [300, 0, 300]],
      ['too much is paid back', '1 paid 300, 32 sent -320, 36 paid 5', [0, -15, -15]],
      ['a part is paid back', '1 paid 300, 32 sent -100, 36 paid 50', [200, 50, 250]],
      ['two months are paid back', '-9 paid 300, 1 paid 20, 32 sent -310, 36 paid 7', [0, 7, 17]],
      ['both pay while a rent is open', '1 paid 300, 32 paid -60, 36 paid 60', [300, 0, 300]],
    ],
  )('%s', async (_, steps, open) => {
    const accountProfileId = await createProfile(dung, 'GROUP')
    await letJoin(dung, lan, accountProfileId)
    // A step reads as day, action and signed amount. Day 32 is January 1, day 63 is February 1,
    // and day -9 is November 21.
    for (const step of steps.split(', ')) {
      const [day, did, change] = step.split(' ')
      // The sign only tells who acts: "32 sent -300" means that Lan sends 300 to Dung. The
      // recorded amount itself is positive.
      const [actor, other] = Number(change) > 0 ? [dung, lan] : [lan, dung]
      const amount = Math.abs(Number(change))
      await record(actor, {
        accountProfileId,
        amount,
        date: Date.UTC(2025, 11, Number(day)),
        ...(did === 'paid'
          ? { splitFor: [{ memberId: other.id, amount }] }
          : { type: 'SEND_MONEY', recipient: { memberId: other.id } }),
      })
    }
    const told = []
    // The order must match the tuple `open`: December, January, all time.
    for (const period of [december, january, {}]) {
      const { debt, receivable } = await debtsOf(dung, [lan], accountProfileId, period)
      // Folds both sides into one number as Dung sees it. After 300 paid and 320 sent back, Lan is
      // owed 20, and the 5 paid for her later leaves -15.
      told.push(receivable - debt)
      // Lan must see the mirror image, with debt and receivable swapped.
      expect(await debtsOf(lan, [dung], accountProfileId, period)).toEqual({
        debt: receivable,
        receivable: debt,
      })
    }
    expect(told).toEqual(open)
  })
})
