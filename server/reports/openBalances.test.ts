import { ask, type Person, startTestServer, stopTestServer } from '../test/clients.ts'
import { record, shareProfile } from '../test/family.ts'

beforeAll(() => startTestServer())
afterAll(() => stopTestServer())

const DEBTS = `query (
  $profile: AccountProfileInputForTotalAmount!, $period: TimeRangeInput!, $params: TransactionReportInput!
  $filter: TransactionFilterSortInput!
) {
  home: homePageAccountProfileMemberDebtAmountToOthersReport(
    accountProfile: $profile, timeRange: $period
  ) { totalDebtAmount }
  homeToo: homePageAccountProfileMemberReceivableAmountFromOthersReport(
    accountProfile: $profile, timeRange: $period
  ) { totalReceivableAmount }
  transactionReport(params: $params) { reportFilter { _id debt receivable } }
  filterTransactions(filterSortParams: $filter, pagination: {}) { totalDebt totalReceivable }
}`

test('who paid a debt back is owed nothing for it, in whatever period one looks', async () => {
  const { people, profileId } = await shareProfile('GROUP', ['An', 'Binh', 'Chi'])
  const [an, binh, chi] = people
  const december = { from: Date.UTC(2025, 11, 1), to: Date.UTC(2025, 11, 31) }
  const january = { from: Date.UTC(2026, 0, 1), to: Date.UTC(2026, 0, 31) }
  const spend = (payer: Person, date: number, shares: [Person, number][]) =>
    record(payer, {
      accountProfileId: profileId,
      date,
      amount: shares.reduce((total, [, amount]) => total + amount, 0),
      splitFor: shares.map(([{ id }, amount]) => ({ memberId: id, amount })),
    })
  await spend(an, december.from, [
    [an, 20],
    [binh, 20],
    [chi, 20],
  ])
  const recipient = { memberId: an.id }
  const back = { accountProfileId: profileId, type: 'SEND_MONEY', amount: 20, recipient }
  await record(binh, { ...back, date: january.from })
  await spend(chi, january.from, [[an, 30]])

  /** What home, the report and the history say; each of them the same. */
  async function debtsOf({ token }: Person, period: { from?: number; to?: number }) {
    const filter = { accountProfileId: profileId, ...period }
    const { data } = await ask(token, DEBTS, {
      profile: { _id: profileId },
      period,
      params: { filter },
      filter: { filter },
    })
    const { totalDebt: debt, totalReceivable: receivable } = data.filterTransactions
    expect([data.home.totalDebtAmount, data.homeToo.totalReceivableAmount]).toEqual([
      debt,
      receivable,
    ])
    const rows: { debt: number; receivable: number }[] = data.transactionReport.reportFilter
    const inReport = (side: 'debt' | 'receivable') => rows.reduce((sum, row) => sum + row[side], 0)
    expect([inReport('debt'), inReport('receivable')]).toEqual([debt, receivable])
    return { debt, receivable }
  }
  const nothing = { debt: 0, receivable: 0 }
  for (const period of [december, january, {}]) {
    expect(await debtsOf(binh, period)).toEqual(nothing)
  }
  // Chi's share of December is part of what An has had from Chi since.
  expect(await debtsOf(an, december)).toEqual(nothing)
  expect(await debtsOf(an, january)).toEqual({ debt: 10, receivable: 0 })
  expect(await debtsOf(chi, january)).toEqual({ debt: 0, receivable: 10 })
  expect(await debtsOf(an, {})).toEqual({ debt: 10, receivable: 0 })
})
