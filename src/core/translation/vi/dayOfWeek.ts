/*
 * Full Vietnamese weekday names, plus everyDay for something that repeats daily.
 */
import type { dayOfWeek as en } from '@/core/translation/en/dayOfWeek'

export const dayOfWeek: typeof en = {
  mon: 'Thứ hai',
  tue: 'Thứ ba',
  wed: 'Thứ tư',
  thu: 'Thứ năm',
  fri: 'Thứ sáu',
  sat: 'Thứ bảy',
  sun: 'Chủ nhật',
  everyDay: 'Hằng ngày',
}
