/*
 * Vietnamese texts for choosing a currency, with headings that separate those in use from the
 * others.
 */
import type { currency as en } from '@/core/translation/en/currency'

export const currency: typeof en = {
  title: 'Chọn loại tiền',
  currencySettings: 'Cài đặt tiền tệ',
  searchCurrency: 'Tìm theo mã hoặc tên',
  allCurrencies: 'Tất cả loại tiền',
  currencyInUse: 'Đang sử dụng',
  otherCurrencies: 'Loại tiền khác',
  default: 'Mặc định',
  apply: 'Áp dụng',
}
