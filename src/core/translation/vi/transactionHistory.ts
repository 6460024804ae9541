/*
 * Vietnamese texts for the list of transactions, its search and its totals.
 */
import type { transactionHistory as en } from '@/core/translation/en/transactionHistory'

/**
 * The texts for an empty result are not interchangeable: `noTransaction` says that there are none
 * yet, `notMatchTransactions` that none were found, and `empty` that none are selected.
 */
export const transactionHistory: typeof en = {
  history: 'Lịch sử',
  search: 'Tìm kiếm',
  totalExpense: 'Tổng chi tiêu',
  totalIncome: 'Tổng thu nhập',
  totalDebt: 'Tổng nợ',
  totalReceivable: 'Tổng phải thu',
  allExpense: 'Tất cả chi tiêu',
  allIncome: 'Tất cả thu nhập',
  createdBy: 'Người tạo:',
  editedBy: 'Người sửa:',
  deletedBy: 'Người xoá:',
  noLongerInvolved: 'Không còn liên quan đến bạn',
  noTransaction: 'Chưa có giao dịch',
  notMatchTransactions: 'Không tìm thấy giao dịch phù hợp',
  empty: 'Chưa chọn giao dịch nào',
}
