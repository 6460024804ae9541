import type { addProfile as en } from '@/core/translation/en/addProfile'

export const addProfile: typeof en = {
  title: 'Thêm hồ sơ',
  desc: 'Chọn hồ sơ phù hợp với cách quản lý của bạn',
  chooseProfileType: 'Chọn loại hồ sơ',
  keyFeatures: 'Tính năng nổi bật',
  comingSoon: 'Sắp ra mắt',
  setProfileCurrency: 'Cài đặt loại tiền cho hồ sơ',
  youCanOnlyHave1FreeProfile: 'Bạn chỉ có thể có 1 hồ sơ cá nhân',
}
