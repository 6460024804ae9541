import { getEditIntent } from '@/chat/reply/systemReply'
import { findSingleIntent } from '@/chat/understand/findSingleIntent'
import type { ChatMessage } from '@/core/types/chat'
import { isFromAssistant } from '@/core/utils/chatMessages'

/**
 * Sets the `action` of lists from which the user selects a transaction to edit or delete, because the server does not
 * store it. The action follows from the question before the list. If the assistant did not ask, it follows from the
 * user's request, such as "delete today's coffee". The newest message comes first in `thread`.
 */
export function addListActions(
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
