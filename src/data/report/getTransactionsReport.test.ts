import type { AmountOfTime } from '@/core/types/report'
import { getTransactionsReport } from './getTransactionsReport'

const expenseOf = (from: string, to: string, ranges: Partial<AmountOfTime>[]) => {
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
])('the scale of up to %d', (amount, unit, columnLabel, height) => {
  const series = expenseOf('2027-03-01', '2027-03-02', [{ date: '2027-03-02', amount }])
  expect(series).toMatchObject({ unit, columnLabel, typeRange: 'date' })
  expect(series?.data.map((bar) => bar.logarithm)).toEqual([0, amount])
  expect(series?.data[1]?.amount).toBeCloseTo(height)
})

test('a January that begins in the last week of the old year has its weeks in order', () => {
  const series = expenseOf('2027-01-01T00:00', '2027-01-31T23:59', [
    { week: 52, amount: 1 },
    { week: 0, amount: 2 },
  ])
  expect(series?.rowLabel).toEqual([53, 1, 2, 3, 4])
  expect(series?.data.map((bar) => bar.amount)).toEqual([2.5, 5, 0, 0, 0])
})

test('months of two years are dates, and each year has its own', () => {
  const series = expenseOf('2026-11-30T12:00', '2027-11-01T12:00', [
    { month: 11, year: 2027, amount: 2 },
    { month: 11, year: 2026, amount: 1 },
  ])
  expect(series?.rowLabel[0]).toEqual(new Date(2026, 10))
  expect(series?.data).toHaveLength(13)
  expect(series?.data[0]).toMatchObject({ logarithm: 1, isTwoYear: true })
  expect(series?.data[12]).toMatchObject({ logarithm: 2, isTwoYear: true })
})

test('what has no amounts has no bars, and no report gives nothing', () => {
  expect(expenseOf('2027-01-01', '2027-01-31', [])).toMatchObject({ data: [], typeRange: '' })
  expect(getTransactionsReport({})).toBeUndefined()
})
