import type { RangeKind } from '@/core/money/reportSums'
import type { TranslationKey } from '@/core/translation/keys'
import type { AmountOfTime, AmountOfType, WrappedReport } from '@/core/types/report'
import { dayjs } from '@/core/utils/dayjs'
import { getUnitAmount } from './getUnitAmount'
import { isIn, kindOf, rangeStarts } from './ranges'

/** The sections of the axis on which the bars stand. */
const LEVELS = 5

interface SeriesBar {
  label: string
  /** How high the bar is, in levels. */
  amount: number
  /** The amount itself. */
  logarithm: number
  /** A month of a period that lies in two calendar years. */
  isTwoYear: boolean
}

export interface BarSeries {
  /** Of the texts at the levels 1 to 5. */
  unit: TranslationKey | ''
  columnLabel: string[]
  /** The days, weeks or months of the period. */
  rowLabel: (Date | number)[]
  data: SeriesBar[]
  typeRange: RangeKind | ''
}

interface ChatReport {
  from: number
  to: number
  totalExpense: number
  totalIncome: number
  barChartData: { expense: BarSeries; income: BarSeries }
}

/** The highest amount with only its first digit left, which is rounded up: 1,234.5 gives 2,000. */
function scaleTop(highest: number) {
  const digit = 10 ** (String(Math.round(highest)).length - 1)
  return Math.ceil(highest / digit) * digit
}

const NO_BARS: BarSeries = { unit: '', columnLabel: [], rowLabel: [], data: [], typeRange: '' }

function getBarChartByType(ranges: readonly AmountOfTime[], from: number, to: number): BarSeries {
  const kind = ranges[0] && kindOf(ranges[0])
  if (!kind) return NO_BARS

  const isTwoYear = kind === 'month' && new Date(from).getFullYear() !== new Date(to).getFullYear()
  const toRow = (start: Date) => {
    if (kind === 'week') return dayjs(start).isoWeek()
    return kind === 'month' && !isTwoYear ? start.getMonth() + 1 : start
  }
  const bars = rangeStarts(kind, from, to).map((start) => ({
    row: toRow(start),
    amount: ranges.find((range) => isIn(range, start))?.amount ?? 0,
  }))
  const top = scaleTop(Math.max(0, ...bars.map(({ amount }) => amount)))
  const { unit, thousand } = getUnitAmount(top)
  return {
    unit,
    columnLabel: Array.from({ length: LEVELS }, (_, below) =>
      String(Number(((top / LEVELS) * (below + 1)).toFixed(1)) / thousand),
    ),
    rowLabel: bars.map(({ row }) => row),
    data: bars.map(({ row, amount }) => ({
      label: row instanceof Date ? dayjs(row).format('YYYY-MM-DD') : String(row),
      amount: top > 0 ? (amount / top) * LEVELS : 0,
      logarithm: amount,
      isTwoYear,
    })),
    typeRange: kind,
  }
}

/** What the chat's card shows of a report: its totals, and a row of bars each for expenses and incomes. */
export function getTransactionsReport(
  wrapped: Partial<WrappedReport> | null | undefined,
): ChatReport | undefined {
  const report = wrapped?.transactionReport
  if (!report) return undefined
  const from = report.from ?? Date.now()
  const to = report.to ?? from
  const ofType = (type: AmountOfType['type']) =>
    report.amountsByType?.find((entry) => entry.type === type)
  return {
    from,
    to,
    totalExpense: ofType('EXPENSE')?.totalAmount ?? 0,
    totalIncome: ofType('INCOME')?.totalAmount ?? 0,
    barChartData: {
      expense: getBarChartByType(ofType('EXPENSE')?.amountsByTime ?? [], from, to),
      income: getBarChartByType(ofType('INCOME')?.amountsByTime ?? [], from, to),
    },
  }
}
