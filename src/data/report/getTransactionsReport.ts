import type { RangeKind } from '@/core/money/reportSums'
import type { TranslationKey } from '@/core/translation/keys'
import type { AmountOfTime, AmountOfType, WrappedReport } from '@/core/types/report'
import { dayjs } from '@/core/utils/dayjs'
import { getUnitAmount } from './getUnitAmount'
import { getAmountRangeKind, getRangeStarts, isAmountInRange } from './reportRanges'

/** The number of sections on the vertical axis. */
const AXIS_SECTIONS = 5

interface SeriesBar {
  label: string
  /** The height of the bar, measured in sections of the axis. */
  amount: number
  /** The plain amount, in spite of the field's name. */
  logarithm: number
  /** Whether the bar shows a month in a report that spans two calendar years. */
  isTwoYear: boolean
}

export interface BarSeries {
  /** The unit of the labels on the vertical axis, such as thousands. */
  unit: TranslationKey | ''
  columnLabel: string[]
  /** The date, week number or month number of each bar. */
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

/** Rounds the highest amount up to one significant digit. For example, 1,234.5 becomes 2,000. */
function getAxisTop(highest: number) {
  const digit = 10 ** (String(Math.round(highest)).length - 1)
  return Math.ceil(highest / digit) * digit
}

const NO_BARS: BarSeries = { unit: '', columnLabel: [], rowLabel: [], data: [], typeRange: '' }

function getBarChartByType(ranges: readonly AmountOfTime[], from: number, to: number): BarSeries {
  const kind = ranges[0] && getAmountRangeKind(ranges[0])
  if (!kind) return NO_BARS

  const isTwoYear = kind === 'month' && new Date(from).getFullYear() !== new Date(to).getFullYear()
  const toRow = (start: Date) => {
    if (kind === 'week') return dayjs(start).isoWeek()
    return kind === 'month' && !isTwoYear ? start.getMonth() + 1 : start
  }
  const bars = getRangeStarts(kind, from, to).map((start) => ({
    row: toRow(start),
    amount: ranges.find((range) => isAmountInRange(range, start))?.amount ?? 0,
  }))
  const top = getAxisTop(Math.max(0, ...bars.map(({ amount }) => amount)))
  const { unit, thousand } = getUnitAmount(top)
  return {
    unit,
    columnLabel: Array.from({ length: AXIS_SECTIONS }, (_, index) =>
      String(Number(((top / AXIS_SECTIONS) * (index + 1)).toFixed(1)) / thousand),
    ),
    rowLabel: bars.map(({ row }) => row),
    data: bars.map(({ row, amount }) => ({
      label: row instanceof Date ? dayjs(row).format('YYYY-MM-DD') : String(row),
      amount: top > 0 ? (amount / top) * AXIS_SECTIONS : 0,
      logarithm: amount,
      isTwoYear,
    })),
    typeRange: kind,
  }
}

/** Converts a report for its card in the chat, which shows the totals and a bar chart of expenses and incomes. */
export function getTransactionsReport(
  wrapped: Partial<WrappedReport> | null | undefined,
): ChatReport | undefined {
  const report = wrapped?.transactionReport
  if (!report) return undefined
  const from = report.from ?? Date.now()
  const to = report.to ?? from
  const findAmounts = (type: AmountOfType['type']) =>
    report.amountsByType?.find((entry) => entry.type === type)
  return {
    from,
    to,
    totalExpense: findAmounts('EXPENSE')?.totalAmount ?? 0,
    totalIncome: findAmounts('INCOME')?.totalAmount ?? 0,
    barChartData: {
      expense: getBarChartByType(findAmounts('EXPENSE')?.amountsByTime ?? [], from, to),
      income: getBarChartByType(findAmounts('INCOME')?.amountsByTime ?? [], from, to),
    },
  }
}
