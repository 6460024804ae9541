import type { ChatMessage } from '@/core/types/chat'

/** Returns the text of a message. The message for a former member has it in its payload. */
export const getMessageText = (message: ChatMessage): string =>
  (message.type === 'USER_PROFILE_DEACTIVATED' && message.payload?.chatLabel) || message.text
