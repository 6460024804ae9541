import { randomUUID } from '@/core/platform/randomId'
import type { TranslationKey } from '@/core/translation/keys'
import type { MessageOf } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import type { UserInfo } from '@/core/types/user'
import { SYSTEM_REPLY } from './systemReply'

/** The parts of a transaction that can be changed on the device. */
export type NotedEdit = 'info' | 'category' | 'tags'

const newMessage = () => ({ _id: randomUUID(), createdAt: new Date().toISOString() })

/** Tells the chat of a transaction that was recorded outside of it. */
export function additionNote(
  transaction: Transaction,
  user?: UserInfo | null,
): MessageOf<'ADD_INCOME'> {
  const isExpense = transaction.type === 'EXPENSE'
  const userId = user?._id ?? ''
  return {
    ...SYSTEM_REPLY.ADD_TRANSACTION,
    ...newMessage(),
    senderInfo: {
      userId,
      senderId: userId,
      receiverId: userId,
      senderProfileName: user?.profile?.name ?? '',
    },
    payload: {
      chatLabel: isExpense ? 'messagesReply.expenseAdded' : 'messagesReply.incomeAdded',
      transactionType: transaction.type,
      messageType: isExpense ? 'ADD_EXPENSE' : 'ADD_INCOME',
      newValue: [transaction],
    },
    processedTransactions: [transaction],
  }
}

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
    ...SYSTEM_REPLY.EDIT_TRANSACTION,
    ...newMessage(),
    text: isFirstTag ? 'messagesReply.addedTagsSuccess' : text,
    payload: { messageType, newValue: [after], oldValue: [before] },
  }
}
