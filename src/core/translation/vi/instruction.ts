/*
 * Vietnamese texts for a tour in three steps: the menu, the profiles and the chat. The last
 * description contains its own line breaks and bullets, so it needs room for several lines.
 */
import type { instruction as en } from '@/core/translation/en/instruction'

export const instruction: typeof en = {
  titleStepOne: 'Nhấn để mở menu',
  descStepOne: 'Quản lý tài khoản và cài đặt ứng dụng tại đây',
  titleStepTwo: 'Nhấn để mở hồ sơ',
  descStepTwo: 'Quản lý các hồ sơ cá nhân, gia đình và nhóm của bạn',
  titleStepThree: 'Nhấn để trò chuyện với Tavi Ro',
  descStepThree:
    'Khi trò chuyện với Tavi Ro, bạn có thể:\n • Thêm giao dịch\n • Xem báo cáo giao dịch\n • Đặt ngân sách cho các hũ\n • Và làm nhiều việc khác nữa',
}
