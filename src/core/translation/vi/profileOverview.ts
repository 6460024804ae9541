import type { profileOverview as en } from '@/core/translation/en/profileOverview'

export const profileOverview: typeof en = {
  descriptionRemovedLeavedProfile:
    'Bạn vẫn có thể xem các hoạt động trước đây và những cập nhật liên quan đến bạn, nhưng không thể thay đổi hay xem các hoạt động sau này.',
}
