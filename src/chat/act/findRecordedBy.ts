import { getMessages, getThreadMessages } from '@/core/store/selectors/caching'
import { getUserInfo } from '@/core/store/selectors/user'
import { TELLING } from '@/core/store/slices/caching'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { isFromAssistant, isOfType } from '@/core/utils/chatMessages'
import { toPaymentId } from './toPaymentId'

/** Returns the transactions that the device knows to be recorded or changed by a message. */
function findNoted(messageId: string, isOnDevice: (id: string) => boolean): string[] {
  const { payments } = store.getState().outbox
  const ids: string[] = []
  while (true) {
    const paymentId = toPaymentId(messageId, ids.length)
    const { recordId } = payments.find(({ _id }) => _id === paymentId) ?? {}
    const id = recordId ?? (isOnDevice(paymentId) ? paymentId : undefined)
    if (!id) return ids
    ids.push(id)
  }
}

/** Returns the replies to a message: all that follows it in its thread, up to the user's next message. */
function findReplies(messageId: string): ChatMessage[] {
  const threads = getThreadMessages(store.getState())
  const thread = threads.find(({ messages }) => messages.some(({ _id }) => _id === messageId))
  const later = thread?.messages.slice(
    0,
    thread.messages.findIndex(({ _id }) => _id === messageId),
  )
  const next = later?.findLastIndex((message) => !isFromAssistant(message)) ?? -1
  return later?.slice(next + 1) ?? []
}

/**
 * Returns the ids of the transactions that a message of the user's recorded or changed. The replies tell it where a
 * card recorded the payment, as in a group, and where the message was sent on another device.
 */
export function findRecordedBy(
  messageId: string,
  isOnDevice: (id: string) => boolean,
): readonly string[] {
  const noted = findNoted(messageId, isOnDevice)
  if (noted.length) return noted
  const state = store.getState()
  const userId = getUserInfo(state)?._id
  const replies = findReplies(messageId)
    .filter(({ senderInfo }) => (senderInfo?.senderId ?? userId) === userId)
    .flatMap((reply) => (isOfType(reply, TELLING) ? (reply.payload?.newValue ?? []) : []))
  // The thread is only cached once it was open on this device.
  const head = replies.length ? undefined : getMessages(state).find(({ _id }) => _id === messageId)
  const recorded = [...replies, ...(head?.processedTransactions ?? [])]
  return [...new Set(recorded.map(({ _id }) => String(_id)))]
}
