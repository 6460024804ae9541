/*
 * Vietnamese labels for the amounts in a report, such as debts, receivables, shared payments and
 * transfers.
 */
import type { reportType as en } from '@/core/translation/en/reportType'

export const reportType: typeof en = {
  debt: 'Khoản nợ',
  receivable: 'Khoản phải thu',
  expense: 'Chi tiêu',
  paidByYou: 'Bạn trả',
  paidOther: 'Người khác trả hộ bạn',
  paidYou: 'Bạn trả',
  paidByOther: 'Người khác trả',
  moneySent: 'Tiền đã chuyển',
  moneyReceived: 'Tiền đã nhận',
}
