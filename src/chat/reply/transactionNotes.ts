import type { MessageType } from '@/core/constants/messageTypes'
import type { TranslationKey } from '@/core/translation/keys'
import type { ChatMessage, ChatSender, MessageOf } from '@/core/types/chat'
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
  amount: ['messagesReply.editedTransactionAmount', 'EDIT_TRANSACTION_AMOUNT'],
  category: ['messagesReply.changeCategorySuccess', 'EDIT_TRANSACTION_CATEGORY'],
  tags: ['messagesReply.changeTagsSuccess', 'EDIT_TRANSACTION_TAGS'],
  description: ['messagesReply.changeDescriptionSuccess', 'EDIT_TRANSACTION_DESCRIPTION'],
  budgets: ['messagesReply.updateBudgeting', 'EDIT_TRANSACTION_JARS_BUDGET'],
} as const satisfies Record<string, readonly [TranslationKey, MessageType]>

function describeEdit(edited: keyof typeof EDITS, before: Transaction, after: Transaction) {
  const [changed, messageType] = EDITS[edited]
  const added: Partial<Record<typeof edited, TranslationKey | false>> = {
    tags: before.tags.length === 0 && 'messagesReply.addedTagsSuccess',
    description: !before.description && 'messagesReply.addedDescriptionSuccess',
  }
  const payload = { messageType, newValue: [after], oldValue: [before] }
  return { label: added[edited] || changed, payload }
}

/** Tells the chat of a change that was made outside of it. */
export function editNote(edited: NotedEdit, before: Transaction, after: Transaction) {
  const { label, payload } = describeEdit(edited, before, after)
  return { ...toMessage(SYSTEM_REPLY.EDIT_TRANSACTION, payload), text: label }
}

/** The card of a change that was made on another card. */
export function editReply(
  edited: Exclude<keyof typeof EDITS, 'info'>,
  before: Transaction,
  after: Transaction,
  user?: UserInfo | null,
): ChatMessage {
  const { label, payload } = describeEdit(edited, before, after)
  return {
    ...toMessage(SYSTEM_REPLY.EDIT_TRANSACTION, { ...payload, chatLabel: label }),
    senderInfo: senderInfoOf(user),
  }
}

/** The card of a deletion. */
export const deletionNote = (transaction: Transaction) =>
  toMessage(SYSTEM_REPLY.DELETE_TRANSACTION, { newValue: [{ ...transaction, isDeleted: true }] })
