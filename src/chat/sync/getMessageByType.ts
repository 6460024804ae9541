import type { EditMessageType } from '@/core/constants/messageTypes'
import type { TranslationKey } from '@/core/translation/keys'
import type { ChatSender } from '@/core/types/chat'
import type { TransactionType } from '@/core/types/transaction'

interface Reply {
  /** The user made the change. */
  self: TranslationKey
  /** Another member did: the card writes the name before it. */
  other: TranslationKey
}

const edited = (self: TranslationKey): Reply => ({
  self,
  other: 'messagesReply.hasEditedTransaction',
})

const CHANGES: Record<EditMessageType | 'REMOVE_TRANSACTION', Reply> = {
  EDIT_TRANSACTION: edited('messagesReply.editedTransaction'),
  EDIT_TRANSACTION_DESCRIPTION: edited('messagesReply.editedTransactionDescription'),
  EDIT_TRANSACTION_INFO: edited('messagesReply.editedTransactionInfo'),
  EDIT_TRANSACTION_AMOUNT: edited('messagesReply.editedTransactionAmount'),
  EDIT_TRANSACTION_DATE: edited('messagesReply.editedTransactionDate'),
  EDIT_TRANSACTION_CURRENCY: edited('messagesReply.editedTransactionCurrency'),
  EDIT_TRANSACTION_JARS_BUDGET: edited('messagesReply.updateBudgeting'),
  EDIT_TRANSACTION_CATEGORY: edited('messagesReply.changeCategorySuccess'),
  EDIT_TRANSACTION_TAGS: edited('messagesReply.addedTagsSuccess'),
  EDIT_TRANSACTION_SPLITBILL: edited('messagesReply.changeSplitSuccess'),
  EDIT_TRANSACTION_RECIPIENT: edited('messagesReply.changeRecipientSuccess'),
  REMOVE_TRANSACTION: {
    self: 'messagesReply.deletedTransaction',
    other: 'messagesReply.hasDeletedTransaction',
  },
}

const ADDITIONS: Record<TransactionType, Reply> = {
  SEND_MONEY: {
    self: 'messagesReply.addSendMoneySuccess',
    other: 'messagesReply.hasGroupSendMoney',
  },
  GROUP_EXPENSE: {
    self: 'messagesReply.createSplitSuccess',
    other: 'messagesReply.hasGroupAddExpense',
  },
  EXPENSE: { self: 'messagesReply.expenseAdded', other: 'messagesReply.hasCreatedTransaction' },
  INCOME: { self: 'messagesReply.incomeAdded', other: 'messagesReply.hasCreatedTransaction' },
}

/**
 * The headline of a change to a transaction. With an edit comes the transaction's type only when the
 * edit changed it.
 */
export function getMessageByType(
  type: keyof typeof CHANGES | 'ADD_TRANSACTION',
  { senderId, receiverId }: ChatSender,
  transactionType = '',
): TranslationKey {
  if (type === 'EDIT_TRANSACTION' && transactionType) {
    return transactionType === 'EXPENSE'
      ? 'messagesReply.updatedExpenseType'
      : 'messagesReply.updatedIncomeType'
  }
  const reply =
    type === 'ADD_TRANSACTION'
      ? (ADDITIONS[transactionType as TransactionType] ?? ADDITIONS.INCOME)
      : CHANGES[type]
  const isOwnChange = (senderId ?? '') === (receiverId ?? '')
  return reply[isOwnChange ? 'self' : 'other']
}
