/*
 * Checks which bars the chart shows for a period, how they are labelled and which one is
 * highlighted. The helpers build a report from its two ends and optional amounts, then pass it to
 * calculateTransactionReport with English texts. Bars come in pairs of expense and income, so the
 * tests find expenses at even positions.
 */
import { COLORS } from '@/core/constants/colors'
import { type PeriodKey, TIME_OBJECT } from '@/core/constants/dateRanges'
import TranslateService from '@/core/translation/TranslateService'
import type { AmountOfTime, TransactionReport } from '@/core/types/report'
import { calculateTransactionReport } from './calculateTransactionReport'

beforeAll(() => TranslateService.apply('en'))
afterEach(() => jest.useRealTimers())

/**
 * A test sets only the time span it needs. The other spans stay null, as the chart derives the
 * kind of range from the amount when the period doesn't fix it.
 */
const createAmount = (given: Partial<AmountOfTime>): AmountOfTime => ({
  date: null,
  week: null,
  month: null,
  year: 2027,
  amount: 1,
  ...given,
})

const createReport = (
  from: string | number,
  to: string | number,
  amountsByTime: AmountOfTime[] = [],
): TransactionReport => ({
  from: new Date(from).getTime(),
  to: new Date(to).getTime(),
  amountsByType: [{ type: 'EXPENSE', totalAmount: 0, amountsByTime }],
})

const createBars = (report: TransactionReport | undefined, key: PeriodKey) =>
  calculateTransactionReport(report, false, key, TranslateService.getTranslation())

// The columns are today's date, the period, the expected labels and the label of the highlighted
// bar. 1 January 2027 is a Friday in ISO week 53 of 2026, so that month starts with 53. The row
// for 31 March covers a previous month that has no 31st day.
test.each<[string, PeriodKey, string, string]>([
  ['2027-01-31', 'today', 'Today', 'Today'],
  ['2027-01-31', 'yesterday', 'Yesterday', ''],
  ['2027-01-31', 'this-week', 'Mon Tue Wed Thu Fri Sat Sun', 'Sun'],
  ['2027-01-02', 'last-7-days', '12/27 12/28 12/29 12/30 12/31 1/1 1/2', '1/2'],
  ['2027-01-31', 'this-month', '53 1 2 3 4', '4'],
  ['2027-02-01', 'last-month', '53 1 2 3 4', ''],
  ['2026-03-31', 'last-month', '5 6 7 8 9', ''],
  ['2027-01-31', 'last-quarter', '10 11 12', ''],
  // The first bar starts before the range, and no bar starts after it.
  ['2027-01-31', 'last-90-days', '12 1', '1'],
  ['2027-03-15', 'last-90-days', '1 2 3', '3'],
  ['2027-03-15', 'last-365-days', '4 5 6 7 8 9 10 11 12 1 2 3', '3'],
  ['2027-03-15', 'this-year', '1 2 3 4 5 6 7 8 9 10 11 12', '3'],
])('on %s, shows these bars for %s: %s', (today, key, labels, highlightedLabel) => {
  // The clock must be set before the period's dates are read, because they depend on today.
  // Without a zone, the time is local.
  jest.useFakeTimers({ now: new Date(`${today}T09:00`) })
  const { startDate, endDate } = TIME_OBJECT[key]
  const bars = createBars(createReport(startDate, endDate), key)?.data ?? []
  const expenses = bars.filter((_, index) => index % 2 === 0)
  // Only the expense bar of the current range has this colour, so a period that ended before today
  // gives an empty string.
  const highlighted = expenses.filter(({ frontColor }) => frontColor === COLORS.DANGER50)
  expect(expenses.map(({ label }) => label).join(' ')).toBe(labels)
  expect(highlighted.map(({ label }) => label).join(' ')).toBe(highlightedLabel)
})

test('shows the same month of two years as separate bars, and includes the first and last days', () => {
  const amounts = [
    createAmount({ month: 3, year: 2027, amount: 7 }),
    // The chat may have stored the year as a string.
    createAmount({ month: 3, year: '2026', amount: 5 }),
  ]
  // The ends lie one hour before the end of March 2026 and one hour after the start of March 2027.
  // Both months still count in full, which gives 13 months and 26 bars.
  const report = createReport('2026-03-31T23:00', '2027-03-01T01:00', amounts)
  const { data, maxAmount } = createBars(report, 'all-the-time') ?? {}
  expect(data).toHaveLength(26)
  // Index 24 is the expense of the 13th month. Matching by month alone would give the same value
  // at both positions.
  expect([data?.[0]?.value, data?.[24]?.value, maxAmount]).toEqual([5, 7, 7])
  expect(data?.[24]?.name).toBe('March 2027')
})

test('shows no bars without a report or amounts, and returns undefined for a group', () => {
  const nothing = { maxAmount: 1, data: [] }
  expect(createBars(undefined, 'this-week')).toEqual(nothing)
  // This period has no fixed kind of range, and without amounts there is nothing to derive it
  // from.
  expect(createBars(createReport(0, 0), 'all-the-time')).toEqual(nothing)
  const translation = TranslateService.getTranslation()
  expect(calculateTransactionReport(createReport(0, 0), true, 'today', translation)).toBeUndefined()
})
