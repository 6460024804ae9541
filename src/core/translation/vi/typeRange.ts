/*
 * Vietnamese names for the units day, week and month.
 */
import type { typeRange as en } from '@/core/translation/en/typeRange'

export const typeRange: typeof en = {
  date: 'Ngày',
  week: 'Tuần',
  month: 'Tháng',
}
