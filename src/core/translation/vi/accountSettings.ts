/*
 * Vietnamese texts for changing the name and password of an account. The type makes a forgotten
 * key a compile error.
 */
import type { accountSettings as en } from '@/core/translation/en/accountSettings'

export const accountSettings: typeof en = {
  accountSettings: 'Cài đặt tài khoản',
  name: 'Tên',
  email: 'Email',
  changeUserName: 'Đổi tên',
  nameExits: 'Tên này đã được sử dụng',
  changePassword: 'Đổi mật khẩu',
  setPassword: 'Thiết lập mật khẩu',
  cancel: 'Huỷ',
  save: 'Lưu thay đổi',
}
