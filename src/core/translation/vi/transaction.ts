/*
 * Vietnamese labels, buttons and error messages for entering a transaction.
 */
import type { transaction as en } from '@/core/translation/en/transaction'

/**
 * `require` asks for an amount that is missing, while `greater0` rejects an amount such as 0.
 */
export const transaction: typeof en = {
  addTransaction: 'Thêm giao dịch',
  amount: 'Số tiền',
  category: 'Danh mục',
  note: 'Ghi chú',
  placeholderNote: 'Nhập ghi chú',
  dateTransaction: 'Ngày giao dịch',
  require: 'Vui lòng nhập số tiền',
  greater0: 'Số tiền phải lớn hơn 0',
  cancel: 'Huỷ',
  save: 'Lưu',
  done: 'Xong',
}
