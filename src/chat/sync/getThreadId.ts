import type { ChatMessage } from '@/core/types/chat'

/**
 * Returns the id of a message's thread. Usually, a message starts its own thread. In the global chat, it can belong
 * to another thread, whose id is in `originChatHistoryId`.
 */
export const getThreadId = (
  { _id, originChatHistoryId }: Pick<ChatMessage, '_id' | 'originChatHistoryId'>,
  isGlobal: boolean,
) => (isGlobal && originChatHistoryId) || _id
