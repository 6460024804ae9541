import { COLORS } from '@/core/constants/colors'
import type { PeriodKey } from '@/core/constants/dateRanges'
import type { RangeKind } from '@/core/money/reportSums'
import type TranslateService from '@/core/translation/TranslateService'
import type { AmountOfType, TransactionReport } from '@/core/types/report'
import { dayjs } from '@/core/utils/dayjs'
import { PERIOD_BAR_KINDS } from './periodBarKinds'
import {
  getAmountRangeKind,
  getRangeStarts,
  isAmountInRange,
  isStartOfCurrentRange,
} from './reportRanges'

type Translation = Pick<ReturnType<typeof TranslateService.getTranslation>, 't' | 'dateFormatter'>

export interface ReportBar {
  value: number
  frontColor: string
  /** The full name of the day, week or month, for screen readers. */
  name: string
  /** The text below a pair of bars. Only set for the first bar of each pair. */
  label?: string
  /** The distance to the second bar of the pair. Only set for the first bar. */
  spacing?: number
}

export interface BarPairs {
  /** The highest amount, but at least 1. */
  maxAmount: number
  /** Two bars for each day, week or month: the expense, then the income. */
  data: ReportBar[]
}

interface RangeTexts {
  label: (start: Date) => string
  name: (start: Date) => string
}

function getRangeTexts(
  kind: RangeKind,
  periodKey: PeriodKey,
  { t, dateFormatter }: Translation,
): RangeTexts {
  if (kind === 'month') {
    return {
      label: (start) => `${start.getMonth() + 1}`,
      name: (start) => dateFormatter(start, 'month'),
    }
  }
  if (kind === 'week') {
    const label = (start: Date) => `${dayjs(start).isoWeek()}`
    return { label, name: (start) => `${t('typeRange.week')} ${label(start)}` }
  }
  const labels: Partial<Record<PeriodKey, RangeTexts['label']>> = {
    today: () => t('today'),
    yesterday: () => t('yesterday'),
    'this-week': (start) => dateFormatter(start, 'day-of-week'),
    'last-week': (start) => dateFormatter(start, 'day-of-week'),
  }
  return {
    label: labels[periodKey] ?? ((start) => dateFormatter(start, 'tick')),
    name: (start) => dateFormatter(start, 'long-date'),
  }
}

const NO_BARS: BarPairs = { maxAmount: 1, data: [] }

const getAmounts = (amountsByType: readonly AmountOfType[], type: AmountOfType['type']) =>
  amountsByType.find((entry) => entry.type === type)?.amountsByTime ?? []

/**
 * Returns the time span of each amount in a report: a day, a week or a month. Returns undefined if the report has no
 * amounts.
 */
export function getKeyValue(amountsByType: readonly AmountOfType[]) {
  const [firstAmount] = [
    ...getAmounts(amountsByType, 'EXPENSE'),
    ...getAmounts(amountsByType, 'INCOME'),
  ]
  return firstAmount && getAmountRangeKind(firstAmount)
}

function convertBarChartData(
  amountsByType: readonly AmountOfType[],
  kind: RangeKind,
  starts: readonly Date[],
  { label, name }: RangeTexts,
): BarPairs {
  const expenses = getAmounts(amountsByType, 'EXPENSE')
  const incomes = getAmounts(amountsByType, 'INCOME')
  return {
    maxAmount: Math.max(1, ...[...expenses, ...incomes].map(({ amount }) => amount)),
    data: starts.flatMap((start) => [
      {
        value: expenses.find((range) => isAmountInRange(range, start))?.amount ?? 0,
        frontColor: isStartOfCurrentRange(kind, start) ? COLORS.DANGER50 : COLORS.DANGER20,
        name: name(start),
        label: label(start),
        spacing: 0,
      },
      {
        value: incomes.find((range) => isAmountInRange(range, start))?.amount ?? 0,
        frontColor: COLORS.SUCCESS20,
        name: name(start),
      },
    ]),
  }
}

/** Calculates the bar chart of a report. Returns undefined for a group, whose report shows totals instead of bars. */
export function calculateTransactionReport(
  report: TransactionReport | null | undefined,
  isGroup: boolean,
  periodKey: PeriodKey,
  translation: Translation,
): BarPairs | undefined {
  if (isGroup) return undefined
  const amountsByType = report?.amountsByType ?? []
  const kind = PERIOD_BAR_KINDS[periodKey] ?? getKeyValue(amountsByType)
  if (!report || !kind) return NO_BARS

  const from = report.from ?? Date.now()
  const starts = getRangeStarts(kind, from, report.to ?? Date.now())
  // For a predefined period such as "last 90 days", hide the first month if it started before the period.
  const isStartInPeriod = (start: Date) => start.getTime() >= from
  const hidesPartialMonth = kind === 'month' && periodKey in PERIOD_BAR_KINDS
  return convertBarChartData(
    amountsByType,
    kind,
    hidesPartialMonth ? starts.filter(isStartInPeriod) : starts,
    getRangeTexts(kind, periodKey, translation),
  )
}
