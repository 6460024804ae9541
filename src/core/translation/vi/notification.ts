/*
 * Holds the Vietnamese texts for the notification settings, the daily reminder and the notice
 * about restricted notifications. The English dictionary is imported only as a type, so it fixes
 * the set of keys at compile time and adds nothing to the running app.
 */
import type { notification as en } from '@/core/translation/en/notification'

/**
 * A key that English has and this object lacks, or the reverse, fails type checking, so add or
 * remove keys in both languages together.
 */
export const notification: typeof en = {
  labelHeader: 'Thông báo',
  remindTransactionLabel: 'Nhắc nhở thêm giao dịch hàng ngày',
  remindTransactionDescription: 'Nhận lời nhắc mỗi ngày để không bỏ sót giao dịch nào',
  tutorialLabel: 'Hướng dẫn',
  tutorialDescription: 'Thỉnh thoảng, Tavi Ro sẽ gửi cho bạn hướng dẫn và mẹo hay',
  updateLabel: 'Cập nhật',
  updateDescription: 'Nhận thông báo khi ứng dụng có thay đổi hoặc tính năng mới',
  overSpendingLabel: 'Chi tiêu quá mức',
  overSpendingDescription: 'Nhận thông báo khi bạn chi tiêu nhiều hơn dự định',
  on: 'Bật',
  off: 'Tắt',
  everyDay: 'Hằng ngày',
  never: 'Không lặp lại',
  remindMe: 'Nhắc tôi',
  remindTransaction: 'Nhắc ghi giao dịch',
  remindAt: 'Nhắc tôi thêm giao dịch lúc:',
  frequency: 'Tần suất',
  confirm: 'Xác nhận',
  tutorials: 'Hướng dẫn',
  update: 'Cập nhật',
  remindNotificationTitle: 'Đừng quên thêm giao dịch hôm nay nhé ✍️',
  remindNotificationBody:
    'Thói quen nhỏ, thay đổi lớn. Duy trì ghi chép mỗi ngày để quản lý tài chính tốt hơn',
  restrictionsDetected: 'Thông báo đang bị hạn chế',
  restrictionsDescription:
    'Để luôn nhận được thông báo, vui lòng tắt tính năng tối ưu hoá pin cho ứng dụng',
  openSettings: 'Mở cài đặt',
  cancel: 'Huỷ',
}
