import type { MessageType } from '@/core/constants/messageTypes'
import type { TranslationKey } from '@/core/translation/keys'
import type { ChatMessage, ChatSender, MessageOf } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import type { UserInfo } from '@/core/types/user'
import { createReply, SYSTEM_REPLY } from './systemReply'

/** The group of fields that the user edited in a local ledger. */
export type LocalEditType = 'info' | 'category' | 'tags'

/** Returns the sender of messages about the user's own actions. */
export function createSenderInfo(user?: UserInfo | null): ChatSender {
  const userId = user?._id ?? ''
  return {
    userId,
    senderId: userId,
    receiverId: userId,
    senderProfileName: user?.profile?.name ?? '',
  }
}

/** Creates the reply to a message that recorded a transaction. It shows the transaction's card. */
export function createAdditionReply(
  transaction: Transaction,
  user?: UserInfo | null,
): MessageOf<'ADD_INCOME'> {
  const isExpense = transaction.type === 'EXPENSE'
  return {
    ...createReply(SYSTEM_REPLY.ADD_TRANSACTION, {
      chatLabel: isExpense ? 'messagesReply.expenseAdded' : 'messagesReply.incomeAdded',
      transactionType: transaction.type,
      messageType: isExpense ? 'ADD_EXPENSE' : 'ADD_INCOME',
      newValue: [transaction],
    }),
    senderInfo: createSenderInfo(user),
  }
}

/** Creates a message about a transaction that was recorded outside the chat. */
export const createAdditionMessage = (transaction: Transaction, user?: UserInfo | null) => ({
  ...createAdditionReply(transaction, user),
  processedTransactions: [transaction],
})

const EDIT_TYPES = {
  info: ['messagesReply.editedTransactionInfo', 'EDIT_TRANSACTION'],
  amount: ['messagesReply.editedTransactionAmount', 'EDIT_TRANSACTION_AMOUNT'],
  category: ['messagesReply.changeCategorySuccess', 'EDIT_TRANSACTION_CATEGORY'],
  tags: ['messagesReply.changeTagsSuccess', 'EDIT_TRANSACTION_TAGS'],
  description: ['messagesReply.changeDescriptionSuccess', 'EDIT_TRANSACTION_DESCRIPTION'],
  budgets: ['messagesReply.updateBudgeting', 'EDIT_TRANSACTION_JARS_BUDGET'],
} as const satisfies Record<string, readonly [TranslationKey, MessageType]>

function describeEdit(editType: keyof typeof EDIT_TYPES, before: Transaction, after: Transaction) {
  const [defaultLabel, messageType] = EDIT_TYPES[editType]
  const addedLabels: Partial<Record<typeof editType, TranslationKey | false>> = {
    tags: before.tags.length === 0 && 'messagesReply.addedTagsSuccess',
    description: !before.description && 'messagesReply.addedDescriptionSuccess',
  }
  const payload = { messageType, newValue: [after], oldValue: [before] }
  return { label: addedLabels[editType] || defaultLabel, payload }
}

/** Creates a message about a transaction that was edited outside the chat. */
export function createEditMessage(
  editType: LocalEditType,
  before: Transaction,
  after: Transaction,
) {
  const { label, payload } = describeEdit(editType, before, after)
  return { ...createReply(SYSTEM_REPLY.EDIT_TRANSACTION, payload), text: label }
}

/** Creates the reply after the user has edited a transaction on a card or in a message. */
export function createEditReply(
  editType: Exclude<keyof typeof EDIT_TYPES, 'info'>,
  before: Transaction,
  after: Transaction,
  user?: UserInfo | null,
): ChatMessage {
  const { label, payload } = describeEdit(editType, before, after)
  return {
    ...createReply(SYSTEM_REPLY.EDIT_TRANSACTION, { ...payload, chatLabel: label }),
    senderInfo: createSenderInfo(user),
  }
}

/** Creates the reply after the user has deleted a transaction. It shows the transaction's card. */
export const createDeletionReply = (transaction: Transaction) =>
  createReply(SYSTEM_REPLY.DELETE_TRANSACTION, { newValue: [{ ...transaction, isDeleted: true }] })
