/**
 * Vietnamese labels of the tabs. No type ties the keys to another language, so a missing key is
 * not reported here.
 */
export const tab = {
  transaction: 'Giao dịch',
  report: 'Báo cáo',
  spendinglimit: 'Hạn mức chi tiêu',
  more: 'Khác',
}
