/*
 * Vietnamese labels for other profiles and message threads in the chat.
 */
import type { chatProvider as en } from '@/core/translation/en/chatProvider'

export const chatProvider: typeof en = {
  otherProfiles: 'Hồ sơ khác',
  thread: 'Chuỗi tin nhắn',
}
