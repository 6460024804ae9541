/*
 * Vietnamese texts without a group of their own. The dictionary spreads them at its top level, so
 * the path is just "today" or "total". Paths are case-sensitive: reports and REPORT are two
 * entries that differ in capitals.
 */
import type { general as en } from '@/core/translation/en/general'
import { periods } from './periods'

export const general: typeof en = {
  currentLanguage: 'Tiếng Việt',
  tryAgain: 'Thử lại',
  trialUser: 'Người dùng trải nghiệm',
  before: 'Trước',
  after: 'Sau',
  total: 'Tổng',
  changed: 'đã thay đổi',
  premium: 'Cao cấp',
  family: 'Gia đình',
  group: 'Nhóm',
  ...periods,
  addExpense: 'Thêm chi tiêu',
  addIncome: 'Thêm thu nhập',
  tranHistory: 'Lịch sử giao dịch',
  reports: 'Báo cáo',
  tutorials: 'Hướng dẫn sử dụng',
  REPORT: 'Báo Cáo',
  TRANSACTION_HISTORY: 'Lịch Sử Giao Dịch',
  TRANSACTION_DETAIL: 'Chi Tiết Giao Dịch',
  INCOME_AUTO_SPLIT: 'Tự Động Phân Bổ Thu Nhập',
  LOW_BUDGET_WARNING: 'Cảnh Báo Ngân Sách Thấp',
}
