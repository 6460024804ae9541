/*
 * Vietnamese texts for viewing, editing or replacing an avatar, from the gallery or the camera.
 */
import type { imagePicker as en } from '@/core/translation/en/imagePicker'

export const imagePicker: typeof en = {
  changeAvatar: 'Đổi ảnh đại diện',
  choosePhoto: 'Chọn từ thư viện ảnh',
  takeAPhoto: 'Chụp ảnh',
  viewAvatar: 'Xem ảnh đại diện',
  editAvatar: 'Chỉnh sửa ảnh',
  done: 'Xong',
  cancel: 'Huỷ',
}
