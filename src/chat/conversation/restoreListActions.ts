import { getEditIntent } from '@/chat/reply/systemReply'
import { findSingleIntent } from '@/chat/understand/findSingleIntent'
import type { ChatMessage } from '@/core/types/chat'
import { isFromAssistant } from '@/core/utils/chatMessages'

/**
 * Sets the `action`, edit or delete, of lists from which the user selects a transaction. The server does not store
 * it. The action depends on the assistant's question before the list. Without a question, it depends on the user's
 * request, such as "delete today's coffee". `thread` contains the newest message first.
 */
export function restoreListActions(
  thread: readonly ChatMessage[],
  isModelLoaded: boolean,
): ChatMessage[] {
  return thread.map((message, index) => {
    if (message.type !== 'LIST_TRANSACTION' || message.action) return message
    const question = thread
      .slice(index + 1)
      .find(({ type }) => type === 'LIST_TRANSACTION' || type === 'LIST_TRANSACTION_SELECT_PERIOD')
    const request = thread.slice(index + 1).find((earlier) => !isFromAssistant(earlier))
    const isDeletion =
      isModelLoaded && request !== undefined && findSingleIntent(request.text) === 'DELETE'
    const action = isDeletion ? 'DELETE' : getEditIntent(question)
    if (!action || !message.payload) return message
    const payload = { ...message.payload, transactionTitle: 'chat.allTransaction' as const }
    return { ...message, payload, action }
  })
}
