import { SYSTEM_REPLY, toMessage } from '@/chat/reply/systemReply'
import { useRole } from '@/core/session/useRole'
import { getThreadMessages } from '@/core/store/selectors/caching'
import { updateThreadMessages } from '@/core/store/slices/caching'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import { formattedMessagesDeleted, formattedMessagesEdited } from '@/core/utils/chatMessages'

interface EditedCard {
  transactionId: string
  editedMessage: ChatMessage[]
}

/** Changes a thread that lives on the device. */
function changeThread(messageId: string, change: (messages: ChatMessage[]) => ChatMessage[]) {
  const thread = getThreadMessages(store.getState()).find((entry) => entry.messageId === messageId)
  if (!thread) return
  store.dispatch(updateThreadMessages({ messageId, messages: change(thread.messages) }))
}

/**
 * What a card has done to a transaction: the earlier cards of the thread lose their buttons, and a new one
 * tells of it. On the server's profiles the server does all this.
 */
export function useCardChanges(threadId: string, say: (messages: ChatMessage[]) => void) {
  const { isPaidRole } = useRole()

  return {
    handleDeleteTransaction(transaction: Transaction) {
      if (isPaidRole) return
      changeThread(threadId, (messages) => formattedMessagesDeleted(messages, transaction))
      const newValue = [{ ...transaction, isDeleted: true }]
      say([toMessage(SYSTEM_REPLY.DELETE_TRANSACTION, { newValue })])
    },

    handleDisableTransaction({ transactionId, editedMessage }: EditedCard) {
      if (isPaidRole) return
      changeThread(threadId, (messages) => formattedMessagesEdited({ messages, transactionId }))
      say(editedMessage)
    },
  }
}
