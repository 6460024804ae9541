import type { ChatMessage } from '@/core/types/chat'

/** What a message says. For a member who has left the profile, that stands in the payload. */
export const wordsOf = (message: ChatMessage): string =>
  (message.type === 'USER_PROFILE_DEACTIVATED' && message.payload?.chatLabel) || message.text
