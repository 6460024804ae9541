/*
 * Vietnamese texts for renaming, deleting or leaving a profile.
 */
import type { profileSettings as en } from '@/core/translation/en/profileSettings'

/**
 * The two confirmations cannot share a text: deleting is described as final, whereas leaving keeps
 * past activities readable.
 */
export const profileSettings: typeof en = {
  title: 'Cài đặt hồ sơ',
  profileName: 'Tên hồ sơ',
  changeProfileName: 'Đổi tên hồ sơ',
  deleteProfile: 'Xoá hồ sơ',
  deleteConfirmTitle: 'Bạn có chắc muốn xoá hồ sơ này?',
  deleteConfirmContent: 'Thao tác này không thể hoàn tác',
  needToKeep1Profile: '* Bạn cần giữ lại ít nhất 1 hồ sơ',
  leaveProfile: 'Rời khỏi hồ sơ',
  leaveProfileConfirmTitle: 'Bạn có chắc muốn rời khỏi hồ sơ này?',
  leaveProfileConfirmDes:
    'Bạn vẫn xem được các hoạt động trước đây, nhưng không thể chỉnh sửa hay xem hoạt động mới',
}
