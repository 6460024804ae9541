import { COLORS } from '@/core/constants/colors'
import type { PeriodKey } from '@/core/constants/dateRanges'
import type { RangeKind } from '@/core/money/reportSums'
import type TranslateService from '@/core/translation/TranslateService'
import type { AmountOfType, TransactionReport } from '@/core/types/report'
import { dayjs } from '@/core/utils/dayjs'
import { PERIOD_KINDS } from './periodKinds'
import { isIn, isPresent, kindOf, rangeStarts } from './ranges'

/** From `useTranslate`, so that the texts follow the language. */
type Translation = Pick<ReturnType<typeof TranslateService.getTranslation>, 't' | 'dateFormatter'>

export interface ReportBar {
  value: number
  frontColor: string
  /** What the bar is about, in full: it is read out. */
  name: string
  /** Stands under a pair; its first bar, the expense, has it. */
  label?: string
  /** To the second bar of the pair. */
  spacing?: number
}

export interface BarPairs {
  /** At least 1. */
  maxAmount: number
  /** Two for each day, week or month: the expense and then the income. */
  data: ReportBar[]
}

interface RangeTexts {
  label: (start: Date) => string
  name: (start: Date) => string
}

function textsOf(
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

const NOTHING: BarPairs = { maxAmount: 1, data: [] }

const amountsOf = (amountsByType: readonly AmountOfType[], type: AmountOfType['type']) =>
  amountsByType.find((entry) => entry.type === type)?.amountsByTime ?? []

/** What a report has amounts of; nothing when it has none. */
export function getKeyValue(amountsByType: readonly AmountOfType[]) {
  const [first] = [...amountsOf(amountsByType, 'EXPENSE'), ...amountsOf(amountsByType, 'INCOME')]
  return first && kindOf(first)
}

function convertBarChartData(
  amountsByType: readonly AmountOfType[],
  kind: RangeKind,
  starts: readonly Date[],
  { label, name }: RangeTexts,
): BarPairs {
  const expenses = amountsOf(amountsByType, 'EXPENSE')
  const incomes = amountsOf(amountsByType, 'INCOME')
  return {
    maxAmount: Math.max(1, ...[...expenses, ...incomes].map(({ amount }) => amount)),
    data: starts.flatMap((start) => [
      {
        value: expenses.find((range) => isIn(range, start))?.amount ?? 0,
        frontColor: isPresent(kind, start) ? COLORS.DANGER50 : COLORS.DANGER20,
        name: name(start),
        label: label(start),
        spacing: 0,
      },
      {
        value: incomes.find((range) => isIn(range, start))?.amount ?? 0,
        frontColor: COLORS.SUCCESS20,
        name: name(start),
      },
    ]),
  }
}

/** The bars of a report for a period. A group's report has boxes in place of them. */
export function calculateTransactionReport(
  report: TransactionReport | null | undefined,
  isGroup: boolean,
  periodKey: PeriodKey,
  translation: Translation,
): BarPairs | undefined {
  if (isGroup) return undefined
  const amountsByType = report?.amountsByType ?? []
  const kind = PERIOD_KINDS[periodKey] ?? getKeyValue(amountsByType)
  if (!report || !kind) return NOTHING

  const from = report.from ?? Date.now()
  const starts = rangeStarts(kind, from, report.to ?? Date.now())
  // Of the months of a named period none is cut off at its beginning.
  const isWhole = (start: Date) => start.getTime() >= from
  const isCut = kind === 'month' && periodKey in PERIOD_KINDS
  return convertBarChartData(
    amountsByType,
    kind,
    isCut ? starts.filter(isWhole) : starts,
    textsOf(kind, periodKey, translation),
  )
}
