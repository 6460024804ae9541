/*
 * Vietnamese texts for pinning a page, editing the pin and removing it.
 */
import type { pinPage as en } from '@/core/translation/en/pinPage'

/**
 * `editPinPage` and `editPinedPage` are separate keys with the same text, so new wording has to go
 * into both.
 */
export const pinPage: typeof en = {
  title: 'Ghim trang',
  editPinPage: 'Sửa trang ghim',
  inputLabel: 'Tên trang',
  inputPlaceholder: 'Nhập tên trang',
  chooseIcon: 'Chọn biểu tượng',
  chooseColor: 'Chọn màu',
  actions: 'Tuỳ chọn',
  editPinedPage: 'Sửa trang ghim',
  unPin: 'Bỏ ghim',
  unpinLabel: 'Bạn có chắc muốn bỏ ghim trang này?',
  to: 'đến',
}
