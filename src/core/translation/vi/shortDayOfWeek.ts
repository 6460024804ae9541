/*
 * Vietnamese names of the weekdays.
 */
import type { shortDayOfWeek as en } from '@/core/translation/en/shortDayOfWeek'

/**
 * Vietnamese counts the days from Monday as 2 to Saturday as 7, and Sunday has a name instead of a
 * number.
 */
export const shortDayOfWeek: typeof en = {
  mon: 'Thứ 2',
  tue: 'Thứ 3',
  wed: 'Thứ 4',
  thu: 'Thứ 5',
  fri: 'Thứ 6',
  sat: 'Thứ 7',
  sun: 'Chủ nhật',
}
