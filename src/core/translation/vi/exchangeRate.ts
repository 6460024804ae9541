/*
 * Vietnamese texts for converting between currencies and for adding another one to the list.
 */
import type { exchangeRate as en } from '@/core/translation/en/exchangeRate'

export const exchangeRate: typeof en = {
  title: 'Tỷ giá hối đoái',
  exchange: 'Quy đổi',
  addCurrency: 'Thêm loại tiền',
  recentCurrencies: 'Loại tiền gần đây',
  allCurrencies: 'Tất cả loại tiền',
  done: 'Xong',
}
