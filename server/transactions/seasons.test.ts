/*
 * Checks that days, weeks and months follow the reader's time zone through its clock changes, both
 * in the transaction list and in the report. For each zone, one user records four transactions
 * around the start of July and of the next year, then reads them back with different sorting and
 * grouping. The amounts are distinct powers of two, so a sum shows exactly which records went into
 * it.
 */
import { sendRequest, startTestServer, stopTestServer } from '../test/clients.ts'
import { createSharedProfile, recordTransaction } from '../test/records.ts'

beforeAll(() => startTestServer())
afterAll(() => stopTestServer())

const READ = `query ($list: TransactionFilterSortInput!, $report: TransactionReportInput!) {
  filterTransactions(filterSortParams: $list, pagination: {}) {
    transactionGroups { groupId { date week month } transactions { amount } }
  }
  transactionReport(params: $report) { amountsByType { amountsByTime { date month year amount } } }
}`

interface Group {
  /**
   * Grouping by month must leave `date` null, and grouping by week must leave `date` and `month`
   * null, because the headings below take the first of them that is set.
   */
  groupId: { date: string; week: number; month: number }
  transactions: { amount: number }[]
}

// Each time zone with the start of July and of the next year.
test.each([
  ['America/New_York', '2025-07-01T04:00Z', '2026-01-01T05:00Z'],
  ['America/Santiago', '2025-07-01T04:00Z', '2026-01-01T03:00Z'],
  ['Australia/Lord_Howe', '2025-06-30T13:30Z', '2025-12-31T13:00Z'],
  ['Europe/London', '2025-06-30T23:00Z', '2026-01-01T00:00Z'],
  ['Asia/Ho_Chi_Minh', '2025-06-30T17:00Z', '2025-12-31T17:00Z'],
])(
  'shows all records in %s on the same days in summer and in winter',
  async (timeZone, july, newYear) => {
    const { people, profileId: accountProfileId } = await createSharedProfile('FAMILY', [
      timeZone.replace(/\W/, '.'),
    ])
    const [{ token }] = people
    // Takes the last millisecond of the old day and the first of the new one, so even an error of
    // half an hour moves a record to another day. On Lord Howe, midnight is 13:30Z in July but
    // 13:00Z in January.
    const dates = [july, newYear].map(Date.parse).flatMap((start) => [start - 1, start])
    for (const [place, date] of dates.entries()) {
      await recordTransaction(people[0], { accountProfileId, amount: 2 ** place, date })
    }

    const read = async (sortBy: number, groupBy: number, from: number | null = null) => {
      // This offset fits none of the zones, so the expected days come out only if the time zone
      // sent with the request wins.
      const request = { utcOffset: '+05:45', filter: { accountProfileId, from } }
      const list = { ...request, sortGroup: { sortBy, orderBy: sortBy * 10 + 1, groupBy } }
      const { data } = await sendRequest(token, READ, { list, report: request }, { timeZone })
      const { transactionGroups } = data.filterTransactions
      return {
        headings: transactionGroups.map(({ groupId, transactions }: Group) => [
          groupId.date ?? groupId.month ?? groupId.week,
          ...transactions.map(({ amount }) => amount),
        ]),
        bars: data.transactionReport.amountsByType[0].amountsByTime.map(
          ({ month, year, amount }: Record<string, number>) => [month, year, amount],
        ),
      }
    }
    const { headings, bars } = await read(1, 1)
    expect(headings).toEqual([
      ['2026-01-01', 8],
      ['2025-12-31', 4],
      ['2025-07-01', 2],
      ['2025-06-30', 1],
    ])
    expect(bars).toEqual([
      [1, 2026, 8],
      [12, 2025, 4],
      [7, 2025, 2],
      [6, 2025, 1],
    ])
    // With a start date, the server adds up the transactions instead of using the stored sums.
    expect(await read(2, 3, 0)).toEqual({
      headings: [
        [1, 8],
        [12, 4],
        [7, 2],
        [6, 1],
      ],
      bars,
    })
    // In a list that is sorted by amount, the transactions of a week stay together.
    expect((await read(2, 2)).headings).toEqual([
      [1, 8, 4],
      [27, 2, 1],
    ])
  },
)
