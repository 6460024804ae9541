import { getEditIntent } from '@/chat/reply/systemReply'
import { readWish } from '@/chat/understand/readWish'
import type { ChatMessage } from '@/core/types/chat'
import { isFromAssistant } from '@/core/utils/chatMessages'

/**
 * The server writes the lists of a thread itself, and not what one was asked for. The question before it tells
 * whether a transaction is to be chosen from it or, where the wish has named the period, what was said: "delete
 * today's coffee". The thread has its newest message first.
 */
export function markChoices(thread: readonly ChatMessage[], canRead: boolean): ChatMessage[] {
  return thread.map((message, index) => {
    if (message.type !== 'LIST_TRANSACTION' || message.action) return message
    const before = thread
      .slice(index + 1)
      .find(({ type }) => type === 'LIST_TRANSACTION' || type === 'LIST_TRANSACTION_SELECT_PERIOD')
    const said = thread.slice(index + 1).find((one) => !isFromAssistant(one))
    const isDeletion = canRead && said !== undefined && readWish(said.text) === 'DELETE'
    const action = isDeletion ? 'DELETE' : getEditIntent(before)
    if (!action || !message.payload) return message
    const payload = { ...message.payload, transactionTitle: 'chat.allTransaction' as const }
    return { ...message, payload, action }
  })
}
