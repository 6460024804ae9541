/*
 * Vietnamese texts that ask the user to update the app or announce maintenance.
 */
import type { update as en } from '@/core/translation/en/update'

/**
 * Keep `{{store}}` as it is, because the name of a store is inserted there. `appStore` and
 * `playStore` hold such names, which stay the same in Vietnamese.
 */
export const update: typeof en = {
  updateLabel: 'Cần cập nhật ứng dụng!',
  updateContent: 'Chúng tôi đã thêm tính năng mới và sửa một số lỗi để bạn sử dụng mượt mà hơn.',
  updateRequired: 'Cập nhật ứng dụng lên phiên bản mới nhất',
  updateDescription:
    'Tavi Ro đã có phiên bản mới trên {{store}}. Hãy cập nhật để dùng các tính năng mới nhất nhé.',
  updateButton: 'Cập nhật ngay',
  appStore: 'App Store',
  playStore: 'Play Store',
  maintenance: 'Bảo trì',
  maintenanceDescription:
    'Hệ thống đang được bảo trì và sẽ sớm hoạt động trở lại. Chúng tôi sẽ thông báo cho bạn ngay khi xong. Cảm ơn bạn.',
}
