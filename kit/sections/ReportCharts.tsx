import { useState } from 'react'
import { View } from 'react-native'
import type { PeriodKey } from '@/core/constants/dateRanges'
import { TIME_OBJECT } from '@/core/constants/dateRanges'
import { SCALEWIDTH } from '@/core/constants/deviceScale'
import type { RangeKind } from '@/core/money/reportSums'
import { useTranslate } from '@/core/translation/useTranslate'
import type { AmountOfTime, TransactionReport } from '@/core/types/report'
import { dayjs } from '@/core/utils/dayjs'
import { calculatePieChartReport } from '@/data/report/calculatePieChartReport'
import { calculateTransactionReport } from '@/data/report/calculateTransactionReport'
import { rangeStarts } from '@/data/report/ranges'
import { Chart } from '@/feature/shared/Chart/Chart'
import { SampleSession } from '../SampleSession'
import { Specimen } from '../Specimen'

const HUGE = 2_450_000_000

/** A report whose amounts go up and down, or are those given. */
function sampleReport(kind: RangeKind, from: Date, to: Date, amounts?: [number, number][]) {
  const wave = (index: number, shift: number) =>
    Math.round(Math.abs(Math.sin(index * 1.7 + shift)) * 4_200_000)
  const starts = rangeStarts(kind, from.getTime(), to.getTime())
  const toAmounts = (which: 0 | 1): AmountOfTime[] =>
    starts.map((start, index) => ({
      ...{ date: null, week: null, month: null },
      [kind]: {
        date: dayjs(start).format('YYYY-MM-DD'),
        week: dayjs(start).isoWeek() - 1,
        month: start.getMonth() + 1,
      }[kind],
      year: start.getFullYear(),
      amount: amounts ? (amounts[index]?.[which] ?? 0) : wave(index, which + 1),
    }))
  const report: TransactionReport = {
    from: from.getTime(),
    to: to.getTime(),
    amountsByType: [
      { type: 'EXPENSE', totalAmount: 0, amountsByTime: toAmounts(0) },
      { type: 'INCOME', totalAmount: 0, amountsByTime: toAmounts(1) },
    ],
  }
  return report
}

interface BarsProps {
  period: PeriodKey
  kind: RangeKind
  from?: Date
  to?: Date
  amounts?: [number, number][]
}

function Bars({ period, kind, from, to, amounts }: BarsProps) {
  const translation = useTranslate()
  const { startDate, endDate } = TIME_OBJECT[period]
  const report = sampleReport(kind, from ?? new Date(startDate), to ?? new Date(endDate), amounts)
  const { data, maxAmount } = calculateTransactionReport(report, false, period, translation) ?? {}
  return (
    <Specimen name={`${period} ${amounts ?? ''}`}>
      <Chart.BarPairChart data={data} maxValue={maxAmount} periodKey={period} />
    </Specimen>
  )
}

const SHARES: Record<string, number[]> = {
  'six categories': [30, 25, 18, 12, 10, 5],
  'a huge one and tiny ones': [96.4, 0.3, 0.9, 0.8, 0.7, 0.9],
  'tiny ones before a huge one': [0.3, 0.9, 0.8, 0.7, 0.9, 96.4],
  one: [100],
  two: [33.33, 66.67],
  none: [],
}

const CATEGORIES = [
  'necessities',
  'play',
  'education',
  'financial-freedom',
  'long-term',
  'give',
] as const

const toSlices = (shares: number[]) =>
  calculatePieChartReport({
    amountsByType: [{ type: 'EXPENSE', totalAmount: 100_000, amountsByTime: [] }],
    amountsByCategory: shares.map((share, index) => ({
      type: 'EXPENSE',
      category: CATEGORIES[index] ?? '',
      amount: share * 1000,
    })),
  }).expenses

const PIES = Object.entries(SHARES).map(([name, shares]) => ({ name, slices: toSlices(shares) }))

export default function ReportCharts() {
  const [pressed, setPressed] = useState<number>()

  return (
    <SampleSession>
      <Specimen row name={`shares of the report: pressed ${pressed}`}>
        {PIES.map(({ name, slices }) => (
          <Specimen key={name} name={name}>
            <Chart.PieChart showLabel data={slices} onPress={setPressed} />
          </Specimen>
        ))}
      </Specimen>
      <Specimen row name="shares at home">
        {PIES.map(({ name, slices }) => (
          <Chart.PieChartDashboard
            key={name}
            size={SCALEWIDTH(40)}
            graphicData={slices.map(({ x, y }) => ({ category: x, percentAmount: Math.round(y) }))}
          />
        ))}
      </Specimen>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16 }}>
        <Bars period="today" kind="date" />
        <Bars period="this-week" kind="date" />
        <Bars period="this-month" kind="week" />
        <Bars period="last-quarter" kind="month" />
        <Bars period="this-year" kind="month" />
        <Bars period="last-365-days" kind="month" />
        <Bars
          period="this-week"
          kind="date"
          amounts={[
            [0, 0],
            [HUGE, 12_000],
            [35_000, 0],
          ]}
        />
        <Bars period="this-week" kind="date" amounts={[]} />
        <Bars period="custom" kind="date" from={new Date(2026, 2, 1)} to={new Date(2026, 2, 31)} />
        <Bars
          period="all-the-time"
          kind="month"
          from={new Date(2026, 2, 1)}
          to={new Date(2026, 3, 1)}
        />
      </View>
    </SampleSession>
  )
}
