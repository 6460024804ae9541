/*
 * Vietnamese texts for adding a profile: choosing its type, setting its currency, and the limit of
 * one personal profile.
 */
import type { addProfile as en } from '@/core/translation/en/addProfile'

export const addProfile: typeof en = {
  title: 'Thêm hồ sơ',
  desc: 'Chọn loại hồ sơ phù hợp với bạn',
  chooseProfileType: 'Chọn loại hồ sơ',
  keyFeatures: 'Tính năng nổi bật',
  comingSoon: 'Sắp ra mắt',
  setProfileCurrency: 'Cài đặt loại tiền cho hồ sơ',
  youCanOnlyHave1FreeProfile: 'Bạn chỉ được tạo 1 hồ sơ cá nhân',
}
