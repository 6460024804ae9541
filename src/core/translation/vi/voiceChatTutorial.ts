/*
 * Vietnamese texts for two tips on voice chat. The number in a key pairs each title with its
 * description.
 */
import type { voiceChatTutorial as en } from '@/core/translation/en/voiceChatTutorial'

export const voiceChatTutorial: typeof en = {
  title1: 'Nhấn để trò chuyện bằng giọng nói',
  desc1: 'Nói thay vì gõ',
  title2: 'Nhấn giữ để đổi micrô',
  desc2: 'Bạn có thể dùng micrô mặc định hoặc micrô Google',
}
