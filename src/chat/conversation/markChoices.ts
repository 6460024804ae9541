import { asksForOne } from '@/chat/reply/systemReply'
import type { ChatMessage } from '@/core/types/chat'

/**
 * The server writes the lists of a thread itself, and not what one was asked for. The question before it tells
 * whether a transaction is to be chosen from it. The thread has its newest message first.
 */
export function markChoices(thread: readonly ChatMessage[]): ChatMessage[] {
  return thread.map((message, index) => {
    if (message.type !== 'LIST_TRANSACTION' || message.action) return message
    const before = thread
      .slice(index + 1)
      .find(({ type }) => type === 'LIST_TRANSACTION' || type === 'LIST_TRANSACTION_SELECT_PERIOD')
    if (!asksForOne(before) || !message.payload) return message
    const payload = { ...message.payload, transactionTitle: 'chat.allTransaction' as const }
    return { ...message, payload, action: 'UPDATE' }
  })
}
