import type { TranslationKey } from '@/core/translation/keys'
import type { ChatSender, MessageOf } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import type { UserInfo } from '@/core/types/user'
import { SYSTEM_REPLY, toMessage } from './systemReply'

/** The parts of a transaction that can be changed on the device. */
export type NotedEdit = 'info' | 'category' | 'tags'

/** Of what the user has done alone. */
export function senderInfoOf(user?: UserInfo | null): ChatSender {
  const userId = user?._id ?? ''
  return {
    userId,
    senderId: userId,
    receiverId: userId,
    senderProfileName: user?.profile?.name ?? '',
  }
}

/** The card of a transaction that has just been recorded. */
export function additionReply(
  transaction: Transaction,
  user?: UserInfo | null,
): MessageOf<'ADD_INCOME'> {
  const isExpense = transaction.type === 'EXPENSE'
  return {
    ...toMessage(SYSTEM_REPLY.ADD_TRANSACTION, {
      chatLabel: isExpense ? 'messagesReply.expenseAdded' : 'messagesReply.incomeAdded',
      transactionType: transaction.type,
      messageType: isExpense ? 'ADD_EXPENSE' : 'ADD_INCOME',
      newValue: [transaction],
    }),
    senderInfo: senderInfoOf(user),
  }
}

/** Tells the chat of a transaction that was recorded outside of it. */
export const additionNote = (transaction: Transaction, user?: UserInfo | null) => ({
  ...additionReply(transaction, user),
  processedTransactions: [transaction],
})

const EDITS = {
  info: ['messagesReply.editedTransactionInfo', 'EDIT_TRANSACTION'],
  category: ['messagesReply.changeCategorySuccess', 'EDIT_TRANSACTION_CATEGORY'],
  tags: ['messagesReply.changeTagsSuccess', 'EDIT_TRANSACTION_TAGS'],
} as const satisfies Record<NotedEdit, readonly [TranslationKey, string]>

/** Tells the chat of a change that was made outside of it. */
export function editNote(
  edited: NotedEdit,
  before: Transaction,
  after: Transaction,
): MessageOf<'EDIT_TRANSACTION'> {
  const [text, messageType] = EDITS[edited]
  const isFirstTag = edited === 'tags' && before.tags.length === 0
  return {
    ...toMessage(SYSTEM_REPLY.EDIT_TRANSACTION, {
      messageType,
      newValue: [after],
      oldValue: [before],
    }),
    text: isFirstTag ? 'messagesReply.addedTagsSuccess' : text,
  }
}
