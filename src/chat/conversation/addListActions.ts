import { getEditIntent } from '@/chat/reply/systemReply'
import { findSingleIntent } from '@/chat/understand/findSingleIntent'
import type { ChatMessage } from '@/core/types/chat'
import { isFromAssistant } from '@/core/utils/chatMessages'

/**
 * Sets the `action` of lists from which the user selects a transaction to edit or delete. The server writes the lists
 * without it. The question before the list has the intent or, if the user's message already named the period, that
 * message: "delete today's coffee". The thread contains the newest message first.
 */
export function addListActions(thread: readonly ChatMessage[], canRead: boolean): ChatMessage[] {
  return thread.map((message, index) => {
    if (message.type !== 'LIST_TRANSACTION' || message.action) return message
    const question = thread
      .slice(index + 1)
      .find(({ type }) => type === 'LIST_TRANSACTION' || type === 'LIST_TRANSACTION_SELECT_PERIOD')
    const request = thread.slice(index + 1).find((one) => !isFromAssistant(one))
    const isDeletion =
      canRead && request !== undefined && findSingleIntent(request.text) === 'DELETE'
    const action = isDeletion ? 'DELETE' : getEditIntent(question)
    if (!action || !message.payload) return message
    const payload = { ...message.payload, transactionTitle: 'chat.allTransaction' as const }
    return { ...message, payload, action }
  })
}
