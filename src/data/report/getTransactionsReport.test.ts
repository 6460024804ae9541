/*
 * Checks the bar chart of a report in the chat: the scale of its axis, the labels of its rows and
 * the match between amounts and bars. The tests build a report with expenses only and read the
 * resulting series.
 */
import type { AmountOfTime } from '@/core/types/report'
import { getTransactionsReport } from './getTransactionsReport'

const getExpenseBars = (from: string, to: string, ranges: Partial<AmountOfTime>[]) => {
  const amountsByTime = ranges.map((given) => ({ year: 2027, amount: 0, ...given }))
  return getTransactionsReport({
    transactionReport: {
      from: new Date(from).getTime(),
      to: new Date(to).getTime(),
      amountsByType: [{ type: 'EXPENSE', totalAmount: 3, amountsByTime }],
    },
  })?.barChartData.expense
}

test.each([
  [1234.5, 'unit.thousand', ['0.4', '0.8', '1.2', '1.6', '2'], 3.08625],
  [900, '', ['180', '360', '540', '720', '900'], 5],
  [999.6, 'unit.thousand', ['0.2', '0.4', '0.6', '0.8', '1'], 4.998],
  [0.4, '', ['0.2', '0.4', '0.6', '0.8', '1'], 2],
  [0, '', ['0', '0', '0', '0', '0'], 0],
])('scales the bars for amounts of up to %d', (amount, unit, columnLabel, height) => {
  const series = getExpenseBars('2027-03-01', '2027-03-02', [{ date: '2027-03-02', amount }])
  expect(series).toMatchObject({ unit, columnLabel, typeRange: 'date' })
  expect(series?.data.map((bar) => bar.logarithm)).toEqual([0, amount])
  expect(series?.data[1]?.amount).toBeCloseTo(height)
})

test('keeps the weeks in order when January starts in the last week of the old year', () => {
  const series = getExpenseBars('2027-01-01T00:00', '2027-01-31T23:59', [
    { week: 52, amount: 1 },
    { week: 0, amount: 2 },
  ])
  // These are ISO week numbers, one more than the week fields: 52 belongs to row 53, and 0 to row
  // 1.
  expect(series?.rowLabel).toEqual([53, 1, 2, 3, 4])
  expect(series?.data.map((bar) => bar.amount)).toEqual([2.5, 5, 0, 0, 0])
})

test('labels months with dates when a period spans two years, and keeps the years apart', () => {
  const series = getExpenseBars('2026-11-30T12:00', '2027-11-01T12:00', [
    { month: 11, year: 2027, amount: 2 },
    { month: 11, year: 2026, amount: 1 },
  ])
  expect(series?.rowLabel[0]).toEqual(new Date(2026, 10))
  // November occurs at both ends, so only the year tells the two amounts apart.
  expect(series?.data).toHaveLength(13)
  expect(series?.data[0]).toMatchObject({ logarithm: 1, isTwoYear: true })
  expect(series?.data[12]).toMatchObject({ logarithm: 2, isTwoYear: true })
})

test('returns no bars without amounts, and undefined without a report', () => {
  expect(getExpenseBars('2027-01-01', '2027-01-31', [])).toMatchObject({ data: [], typeRange: '' })
  expect(getTransactionsReport({})).toBeUndefined()
})
