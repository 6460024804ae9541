import type { ChatMessage } from '@/core/types/chat'

/**
 * Returns the id of a message's thread. In the global chat, this is `originChatHistoryId`. Other messages start their
 * own thread.
 */
export const getThreadId = (
  { _id, originChatHistoryId }: Pick<ChatMessage, '_id' | 'originChatHistoryId'>,
  isGlobal: boolean,
) => (isGlobal && originChatHistoryId) || _id
