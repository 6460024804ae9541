import { createDeletionReply } from '@/chat/reply/transactionReplies'
import { updateCachedThread } from '@/chat/reply/updateCachedThread'
import { useRole } from '@/core/session/useRole'
import type { ChatMessage } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import { formattedMessagesDeleted, formattedMessagesEdited } from '@/core/utils/chatMessages'

interface EditedCard {
  transactionId: string
  editedMessage: ChatMessage[]
}

/**
 * Returns handlers for cards that edit or delete a transaction. They disable the thread's earlier cards for the
 * transaction and add a card with the result. For server ledgers, the server does this.
 */
export function useTransactionCardHandlers(
  threadId: string,
  postMessages: (messages: ChatMessage[]) => void,
) {
  const { isPaidRole } = useRole()

  return {
    handleDeleteTransaction(transaction: Transaction) {
      if (isPaidRole) return
      updateCachedThread(threadId, (messages) => formattedMessagesDeleted(messages, transaction))
      postMessages([createDeletionReply(transaction)])
    },

    handleDisableTransaction({ transactionId, editedMessage }: EditedCard) {
      if (isPaidRole) return
      updateCachedThread(threadId, (messages) =>
        formattedMessagesEdited({ messages, transactionId }),
      )
      postMessages(editedMessage)
    },
  }
}
