import { changeThread } from '@/chat/reply/changeThread'
import { deletionNote } from '@/chat/reply/transactionNotes'
import { useRole } from '@/core/session/useRole'
import type { ChatMessage } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import { formattedMessagesDeleted, formattedMessagesEdited } from '@/core/utils/chatMessages'

interface EditedCard {
  transactionId: string
  editedMessage: ChatMessage[]
}

/**
 * Returns the handlers that update a thread after a card has edited or deleted a transaction. They disable the
 * earlier cards and add a new one. In server ledgers, the server does this.
 */
export function useCardChanges(threadId: string, postMessages: (messages: ChatMessage[]) => void) {
  const { isPaidRole } = useRole()

  return {
    handleDeleteTransaction(transaction: Transaction) {
      if (isPaidRole) return
      changeThread(threadId, (messages) => formattedMessagesDeleted(messages, transaction))
      postMessages([deletionNote(transaction)])
    },

    handleDisableTransaction({ transactionId, editedMessage }: EditedCard) {
      if (isPaidRole) return
      changeThread(threadId, (messages) => formattedMessagesEdited({ messages, transactionId }))
      postMessages(editedMessage)
    },
  }
}
