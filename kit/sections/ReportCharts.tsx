/*
 * Draws the report charts from made-up amounts that pass through the same calculations as a
 * report. For the bars, amounts become rows, rows become sums, and sums become chart data. For the
 * pies, a list of shares becomes category totals and then slices. Each set of slices is used
 * twice, in the report chart and in the home screen chart.
 */
import { useState } from 'react'
import { EXPENSE_CATEGORIES } from '@/core/constants/categories'
import { type PeriodKey, TIME_OBJECT } from '@/core/constants/dateRanges'
import { SCALEWIDTH } from '@/core/constants/deviceScale'
import { DAY } from '@/core/money/calendarDay'
import { calculateReportSums, chooseRangeKind } from '@/core/money/reportSums'
import { useTranslate } from '@/core/translation/useTranslate'
import { calculatePieChartReport } from '@/data/report/calculatePieChartReport'
import { calculateTransactionReport } from '@/data/report/calculateTransactionReport'
import { PERIOD_BAR_KINDS } from '@/data/report/periodBarKinds'
import { getRangeStarts } from '@/data/report/reportRanges'
import { Chart } from '@/feature/shared/Chart/Chart'
import { SampleStoreProvider } from '../SampleStoreProvider'
import { Specimen } from '../Specimen'

/** An expense amount and an income amount for each bar. */
type Pairs = readonly (readonly [number, number])[]

/**
 * Sine values give amounts from 0 to 4,200,000 that look irregular but are the same on every run.
 * The first pair is about 3,534,178 and 3,819,049.
 */
const UP_AND_DOWN: Pairs = Array.from({ length: 31 }, (_, index) => [
  Math.abs(Math.sin(index * 1.7 + 1)) * 4_200_000,
  Math.abs(Math.sin(index * 1.7 + 2)) * 4_200_000,
])
/**
 * Only two bars have amounts here; the rest of the week falls back to zero.
 */
const HUGE_AND_TINY: Pairs = [
  [2_450_000_000, 12_000],
  [35_000, 0],
]

/**
 * The optional dates replace the ones that TIME_OBJECT holds for the period. The longest sample
 * runs from January 2024 to 1 July 2026, as months count from zero, which makes 31 months for the
 * 31 default pairs.
 */
interface BarsProps {
  name?: string
  period: PeriodKey
  from?: Date
  to?: Date
  pairs?: Pairs
}

function Bars({ period, name = period, from, to, pairs = UP_AND_DOWN }: BarsProps) {
  const translation = useTranslate()
  const start = (from ?? new Date(TIME_OBJECT[period].startDate)).getTime()
  const end = (to ?? new Date(TIME_OBJECT[period].endDate)).getTime()
  // Periods without an entry in the table get a bar kind chosen from the length of their range.
  const kind = PERIOD_BAR_KINDS[period] ?? chooseRangeKind(start, end)
  // Makes two rows for each bar, where place 0 picks the expense and place 1 the income of the
  // pair.
  const rows = getRangeStarts(kind, start, end).flatMap((date, index) =>
    ['EXPENSE', 'INCOME'].map((type, place) => {
      // Amounts are whole numbers a hundred times the sample value, so 35,000 becomes 3,500,000. A
      // missing pair counts as zero, so an empty list still yields rows.
      const amount = Math.round((pairs[index]?.[place] ?? 0) * 100)
      return { type, category: 'play', date, amount }
    }),
  )
  const sums = calculateReportSums(rows, {
    kind,
    categories: [],
    // Numbers the days by local time. At UTC+7, local midnight on 2 January 1970 is 61,200,000 ms;
    // the offset of -420 minutes adds 25,200,000, giving 86,400,000 and thus day 1. Without this
    // shift the result would be day 0.
    getDay: ({ date }) => Math.floor((date.getTime() - date.getTimezoneOffset() * 60_000) / DAY),
  })
  const report = { from: start, to: end, ...sums }
  // The fallback lets the destructuring succeed when there is no result; the chart then receives
  // undefined for both props.
  const { data, maxAmount } = calculateTransactionReport(report, false, period, translation) ?? {}
  return (
    <Specimen name={name}>
      <Chart.BarPairChart data={data} maxValue={maxAmount} periodKey={period} />
    </Specimen>
  )
}

/**
 * Turns percentages into slices, matched by position to EXPENSE_CATEGORIES. The total is fixed at
 * 100,000, so a share of 25 becomes 25,000, a quarter of it. Shares that are zero or absent yield
 * no entry, which is how an empty list leads to the sample without data.
 */
const calculateSlices = (shares: readonly number[]) =>
  calculatePieChartReport({
    amountsByType: [{ type: 'EXPENSE', totalAmount: 100_000, amountsByTime: [] }],
    amountsByCategory: EXPENSE_CATEGORIES.flatMap(({ key: category }, index) => {
      const amount = (shares[index] ?? 0) * 1000
      return amount > 0 ? { type: 'EXPENSE' as const, category, amount } : []
    }),
  }).expenses

const PIES = [
  { name: 'six categories', slices: calculateSlices([30, 25, 18, 12, 10, 5]) },
  {
    name: 'a huge share before tiny ones',
    slices: calculateSlices([96.4, 0.3, 0.9, 0.8, 0.7, 0.9]),
  },
  {
    name: 'a huge share after tiny ones',
    slices: calculateSlices([0.3, 0.9, 0.8, 0.7, 0.9, 96.4]),
  },
  { name: 'two categories', slices: calculateSlices([33.33, 66.67]) },
  { name: 'one category', slices: calculateSlices([100]) },
  { name: 'no data', slices: calculateSlices([]) },
]

export default function ReportCharts() {
  // The last value reported by any of the pies, undefined until the first press. The title uses ??
  // so that a reported 0 is shown as 0 and not as 'none'.
  const [pressed, setPressed] = useState<number>()

  return (
    <SampleStoreProvider>
      <Specimen row name="expenses and income: each bar can be pressed">
        <Bars period="today" />
        <Bars period="this-week" />
        <Bars period="this-month" />
        <Bars period="last-quarter" />
        <Bars period="last-365-days" />
        <Bars period="this-week" name="a huge amount and tiny amounts" pairs={HUGE_AND_TINY} />
        <Bars period="this-week" name="no data" pairs={[]} />
        <Bars
          period="all-the-time"
          name="31 months, which scroll"
          from={new Date(2024, 0)}
          to={new Date(2026, 6)}
        />
      </Specimen>
      <Specimen row name={`categories in the report: pressed ${pressed ?? 'none'}`}>
        {PIES.map(({ name, slices }) => (
          <Specimen key={name} name={name}>
            <Chart.PieChart showLabel data={slices} onPress={setPressed} />
          </Specimen>
        ))}
      </Specimen>
      <Specimen row name="categories on the home screen">
        {PIES.map(({ name, slices }) => (
          <Chart.PieChartDashboard
            key={name}
            size={SCALEWIDTH(40)}
            graphicData={slices.map(({ x, y }) => ({ category: x, percentAmount: Math.round(y) }))}
          />
        ))}
      </Specimen>
    </SampleStoreProvider>
  )
}
