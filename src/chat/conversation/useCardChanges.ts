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
 * What a card has done to a transaction: the earlier cards of the thread lose their buttons, and a new one
 * tells of it. On the server's profiles the server does all this.
 */
export function useCardChanges(threadId: string, say: (messages: ChatMessage[]) => void) {
  const { isPaidRole } = useRole()

  return {
    handleDeleteTransaction(transaction: Transaction) {
      if (isPaidRole) return
      changeThread(threadId, (messages) => formattedMessagesDeleted(messages, transaction))
      say([deletionNote(transaction)])
    },

    handleDisableTransaction({ transactionId, editedMessage }: EditedCard) {
      if (isPaidRole) return
      changeThread(threadId, (messages) => formattedMessagesEdited({ messages, transactionId }))
      say(editedMessage)
    },
  }
}
