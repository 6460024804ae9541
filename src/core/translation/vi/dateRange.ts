/*
 * Adds a label to the shared periods: "dateRange.today" gives "Hôm nay".
 */
import type { dateRange as en } from '@/core/translation/en/dateRange'
import { periods } from './periods'

export const dateRange: typeof en = {
  label: 'Chọn thời gian cần xem',
  ...periods,
}
