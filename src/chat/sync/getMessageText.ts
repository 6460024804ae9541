import type { ChatMessage } from '@/core/types/chat'

/** Returns the text of a message. The notice to former members has its text in the payload. */
export const getMessageText = (message: ChatMessage): string =>
  (message.type === 'USER_PROFILE_DEACTIVATED' && message.payload?.chatLabel) || message.text
