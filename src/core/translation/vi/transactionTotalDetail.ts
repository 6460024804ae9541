import type { transactionTotalDetail as en } from '@/core/translation/en/transactionTotalDetail'

export const transactionTotalDetail: typeof en = {
  expense: 'Tổng chi tiêu',
  expenseTotal: 'Tất cả những gì bạn đã chi trong thời gian được chọn',
  income: 'Tổng thu nhập',
  incomeTotal: 'Tất cả những gì bạn đã thu trong thời gian được chọn',
  gotIt: 'Đã hiểu',
}
