/*
 * Vietnamese texts for the details of a transaction, the confirmation before deleting it, and its
 * history of changes.
 */
import type { transactionDetail as en } from '@/core/translation/en/transactionDetail'

/**
 * History texts such as `created` and `changedRecipient` have no subject and start in lower case,
 * so they only read well after the name of a person.
 */
export const transactionDetail: typeof en = {
  label: 'Chi tiết giao dịch',
  transactionDate: 'Ngày giao dịch',
  editInformation: 'Sửa thông tin',
  note: 'Ghi chú',
  tags: 'Thẻ',
  noTagAdded: 'Chưa có thẻ nào',
  jarBudgeting: 'Phân bổ ngân sách',
  deactivated: 'Ngừng tham gia',
  edit: 'Sửa',
  editTransaction: 'Sửa giao dịch',
  delete: 'Xoá',
  deleteLabel: 'Bạn có chắc muốn xoá giao dịch này?',
  deleteDescription: 'Thao tác này không thể hoàn tác.',
  cancel: 'Huỷ',
  history: 'Lịch sử thay đổi',
  created: 'đã tạo giao dịch',
  deleted: 'đã xoá giao dịch',
  transactionType: 'loại giao dịch',
  changedRecipient: 'đã thay đổi người nhận',
  changeMember: 'đã thay đổi cách chia hoá đơn',
}
