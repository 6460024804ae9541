/*
 * Vietnamese labels for sorting, ordering and grouping a list.
 */
import type { sort as en } from '@/core/translation/en/sort'

/**
 * Spell the keys exactly as in English, including `od-low-to-high`, whose prefix differs from that
 * of the other orders.
 */
export const sort: typeof en = {
  sort: 'Sắp xếp',
  sortBy: 'Sắp xếp theo',
  orderBy: 'Thứ tự',
  groupBy: 'Nhóm theo',
  'sort-date': 'Ngày',
  'sort-amount': 'Số tiền',
  'ob-new-to-old': 'Mới nhất đến cũ nhất',
  'ob-old-to-new': 'Cũ nhất đến mới nhất',
  'ob-high-to-low': 'Cao nhất đến thấp nhất',
  'od-low-to-high': 'Thấp nhất đến cao nhất',
  'gb-week': 'Tuần',
  'gb-month': 'Tháng',
}
