import { getMessages, getThreadMessages } from '@/core/store/selectors/caching'
import { getUserInfo } from '@/core/store/selectors/user'
import { TRANSACTION_CARD_TYPES } from '@/core/store/slices/caching'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { isFromAssistant, isMessageOfType } from '@/core/utils/chatMessages'
import { createPaymentId } from './createPaymentId'

/** Finds the transactions that a message recorded, in the outbox and in the local ledger. Returns their ids. */
function findLocally(messageId: string, isInLocalLedger: (id: string) => boolean): string[] {
  const { payments } = store.getState().outbox
  const ids: string[] = []
  while (true) {
    const paymentId = createPaymentId(messageId, ids.length)
    const { recordId } = payments.find(({ _id }) => _id === paymentId) ?? {}
    const id = recordId ?? (isInLocalLedger(paymentId) ? paymentId : undefined)
    if (!id) return ids
    ids.push(id)
  }
}

/** Returns the replies to a message, newest first. Stops at the user's next message in the thread. */
export function findReplies(messageId: string): ChatMessage[] {
  const threads = getThreadMessages(store.getState())
  const thread = threads.find(({ messages }) => messages.some(({ _id }) => _id === messageId))
  const laterMessages = thread?.messages.slice(
    0,
    thread.messages.findIndex(({ _id }) => _id === messageId),
  )
  const nextIndex = laterMessages?.findLastIndex((message) => !isFromAssistant(message)) ?? -1
  return laterMessages?.slice(nextIndex + 1) ?? []
}

/**
 * Returns the ids of the transactions that a message recorded or changed. The outbox does not contain transactions
 * that were recorded on a card or by another device. The replies to the message contain them.
 */
export function findRecordedTransactionIds(
  messageId: string,
  isInLocalLedger: (id: string) => boolean,
): readonly string[] {
  const localIds = findLocally(messageId, isInLocalLedger)
  if (localIds.length) return localIds
  const state = store.getState()
  const userId = getUserInfo(state)?._id
  const replies = findReplies(messageId)
    .filter(({ senderInfo }) => (senderInfo?.senderId ?? userId) === userId)
    .flatMap((reply) =>
      isMessageOfType(reply, TRANSACTION_CARD_TYPES) ? (reply.payload?.newValue ?? []) : [],
    )
  // If the thread was never opened on this device, its replies are not cached. In this case, use the transactions
  // that the main chat shows for the message.
  const mainMessage = replies.length
    ? undefined
    : getMessages(state).find(({ _id }) => _id === messageId)
  const recorded = [...replies, ...(mainMessage?.processedTransactions ?? [])]
  return [...new Set(recorded.map(({ _id }) => String(_id)))]
}
