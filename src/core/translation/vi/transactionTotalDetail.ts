/*
 * Vietnamese texts explaining that the total expense and the total income cover only the selected
 * period.
 */
import type { transactionTotalDetail as en } from '@/core/translation/en/transactionTotalDetail'

export const transactionTotalDetail: typeof en = {
  expense: 'Tổng chi tiêu',
  expenseTotal: 'Tổng số tiền bạn đã chi trong khoảng thời gian đã chọn',
  income: 'Tổng thu nhập',
  incomeTotal: 'Tổng số tiền bạn đã thu trong khoảng thời gian đã chọn',
  gotIt: 'Đã hiểu',
}
