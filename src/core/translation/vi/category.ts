/*
 * Vietnamese names for the jars and kinds of income. The Compact keys hold shorter forms, such as
 * "Dài hạn" for "Tiết kiệm dài hạn".
 */
import type { category as en } from '@/core/translation/en/category'

export const category: typeof en = {
  label: 'Chọn loại',
  necessities: 'Cần thiết',
  financialFreedom: 'Tự do tài chính',
  give: 'Từ thiện',
  play: 'Hưởng thụ',
  education: 'Giáo dục',
  longTerm: 'Tiết kiệm dài hạn',
  activeIncome: 'Thu nhập chủ động',
  passiveIncome: 'Thu nhập thụ động',
  finFreeCompact: 'T.do T.chính',
  longTermCompact: 'Dài hạn',
  uncategorized: 'Chưa phân loại',
}
