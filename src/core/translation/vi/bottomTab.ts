/*
 * Vietnamese labels for the tabs and for quick actions such as adding an expense or splitting a
 * bill.
 */
import type { bottomTab as en } from '@/core/translation/en/bottomTab'

export const bottomTab: typeof en = {
  home: 'Trang chủ',
  history: 'Lịch sử',
  report: 'Báo cáo',
  pin: 'Ghim',
  empty: 'Chưa có gì ở đây',
  addExpense: 'Thêm chi tiêu',
  addIncome: 'Thêm thu nhập',
  splitBill: 'Chia hoá đơn',
  sendMoney: 'Chuyển tiền',
}
