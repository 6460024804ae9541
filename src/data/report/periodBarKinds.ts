import type { PeriodKey } from '@/core/constants/dateRanges'
import type { RangeKind } from '@/core/money/reportSums'

/**
 * Defines whether the bars of a report show days, weeks or months. For a period that is not listed, this depends on its
 * length.
 */
export const PERIOD_BAR_KINDS: Partial<Record<PeriodKey, RangeKind>> = {
  today: 'date',
  yesterday: 'date',
  'this-week': 'date',
  'last-week': 'date',
  'last-7-days': 'date',
  'this-month': 'week',
  'last-month': 'week',
  'last-30-days': 'week',
  'this-quarter': 'month',
  'last-quarter': 'month',
  'last-90-days': 'month',
  'this-year': 'month',
  'last-year': 'month',
  'last-365-days': 'month',
}
