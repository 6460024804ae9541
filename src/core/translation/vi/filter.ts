/*
 * Vietnamese labels for filtering transactions by time, type, tag and person. The two texts that
 * begin with "Chỉ hiện" promise to show nothing but deleted transactions or those that no longer
 * involve the user.
 */
import type { filter as en } from '@/core/translation/en/filter'

export const filter: typeof en = {
  filter: 'Bộ lọc',
  dateRange: 'Thời gian',
  incomeTypes: 'Loại thu nhập',
  expenseTypes: 'Loại chi tiêu',
  tags: 'Thẻ',
  paidBy: 'Người trả',
  paidFor: 'Trả hộ',
  sentTo: 'Gửi đến',
  receivedFrom: 'Nhận từ',
  you: 'bạn',
  all: 'Tất cả',
  selectAll: 'Chọn tất cả',
  deselectAll: 'Bỏ chọn tất cả',
  showMore: 'Xem thêm',
  showLess: 'Thu gọn',
  showDeletedTransactions: 'Chỉ hiện giao dịch đã xoá',
  showNoLongerInvolved: 'Chỉ hiện giao dịch không còn liên quan đến bạn',
  apply: 'Áp dụng',
}
