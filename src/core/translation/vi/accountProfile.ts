/*
 * Vietnamese names for the types of profile, each alone and with the word for profile. The spaces
 * in {{ profileName }} are allowed, but the name itself must match the value that is passed.
 */
import type { accountProfile as en } from '@/core/translation/en/accountProfile'

export const accountProfile: typeof en = {
  personal: 'Cá nhân',
  personalPremium: 'Cá nhân cao cấp',
  family: 'Gia đình',
  group: 'Nhóm',
  personalProfile: 'Hồ sơ cá nhân',
  personalPremiumProfile: 'Hồ sơ cá nhân cao cấp',
  familyProfile: 'Hồ sơ gia đình',
  groupProfile: 'Hồ sơ nhóm',
  profileSettings: 'Cài đặt hồ sơ',
  addProfile: 'Thêm hồ sơ',
  disableBtnAddNotice: 'Bạn cần đăng ký tài khoản để dùng tính năng này',
  deactivatedProfileTitle: 'Bạn không dùng được tính năng này nữa',
  profileDeletedMessage: '{{ profileName }} đã bị xoá',
}
