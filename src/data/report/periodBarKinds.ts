import type { PeriodKey } from '@/core/constants/dateRanges'
import type { RangeKind } from '@/core/money/reportSums'

/**
 * Whether the report on a period has a bar for each day, week or month. For other periods, it depends on their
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
