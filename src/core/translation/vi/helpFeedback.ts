/*
 * Vietnamese texts for contacting support. The labels that end in a colon introduce a detail of
 * the message, such as the steps that lead to a bug or the version of the app.
 */
import type { helpFeedback as en } from '@/core/translation/en/helpFeedback'

export const helpFeedback: typeof en = {
  helpFeedback: 'Trợ giúp & Phản hồi',
  tutorials: 'Hướng dẫn',
  contact: 'Liên hệ',
  bugReport: 'Báo lỗi',
  suggestImprovements: 'Góp ý cải tiến',
  getSupport: 'Tôi cần đội ngũ Tavi Ro hỗ trợ',
  description: 'Mô tả:',
  reproduceTheBug: 'Các bước dẫn đến lỗi:',
  attachmentFile: 'Tệp đính kèm:',
  information: 'Thông tin:',
  userEmail: 'Email người dùng:',
  appVersion: 'Phiên bản ứng dụng:',
  devicesName: 'Tên thiết bị:',
  devicesOS: 'Hệ điều hành:',
}
