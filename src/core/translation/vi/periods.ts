import type { periods as en } from '@/core/translation/en/periods'

/**
 * The names of periods. The dictionary contains them twice, because some callers look up "today" and others
 * "dateRange.today".
 */
export const periods: typeof en = {
  yesterday: 'Hôm qua',
  today: 'Hôm nay',
  'last-week': 'Tuần trước',
  'this-week': 'Tuần này',
  'last-7-days': '7 ngày gần nhất',
  'last-month': 'Tháng trước',
  'this-month': 'Tháng này',
  'last-30-days': '30 ngày gần nhất',
  'last-quarter': 'Quý trước',
  'this-quarter': 'Quý này',
  'last-90-days': '90 ngày gần nhất',
  'last-year': 'Năm trước',
  'last-365-days': '365 ngày gần nhất',
  'this-year': 'Năm nay',
  'all-the-time': 'Tất cả',
  custom: 'Tuỳ chỉnh',
}
