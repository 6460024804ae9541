import type { ChatMessage } from '@/core/types/chat'

/**
 * Returns the id of a message's thread. This is usually the message's own id. In the global chat,
 * `originChatHistoryId` contains it.
 */
export const getThreadId = (
  { _id, originChatHistoryId }: Pick<ChatMessage, '_id' | 'originChatHistoryId'>,
  isGlobal: boolean,
) => (isGlobal && originChatHistoryId) || _id
