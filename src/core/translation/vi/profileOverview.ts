/*
 * The Vietnamese text telling former members that they can still read past activities but not edit
 * them.
 */
import type { profileOverview as en } from '@/core/translation/en/profileOverview'

export const profileOverview: typeof en = {
  descriptionRemovedLeavedProfile:
    'Bạn vẫn xem được các hoạt động trước đây và cập nhật liên quan đến bạn, nhưng không thể chỉnh sửa hay xem hoạt động mới.',
}
