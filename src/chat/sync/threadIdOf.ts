import type { ChatMessage } from '@/core/types/chat'

/**
 * The id under which the thread of a message is kept and followed. A message of the global chat names
 * it; one that does not begins a thread of its own.
 */
export const threadIdOf = (
  { _id, originChatHistoryId }: Pick<ChatMessage, '_id' | 'originChatHistoryId'>,
  isGlobal: boolean,
) => (isGlobal && originChatHistoryId) || _id
