/*
 * Picks the translation key for the headline of an added, edited or removed transaction. Two
 * tables hold a pair of keys for each case, one for the user's own change and one for another
 * member's. The function chooses the table by message type and the key by comparing sender and
 * receiver, except for an edit that changed the transaction's type, which skips both tables.
 */
import type { EditMessageType } from '@/core/constants/messageTypes'
import type { TranslationKey } from '@/core/translation/keys'
import type { ChatSender } from '@/core/types/chat'
import type { TransactionType } from '@/core/types/transaction'

interface Headline {
  /** For a change that the user made. */
  self: TranslationKey
  /** The headline if another member made the change. The card shows this member's name before the headline. */
  other: TranslationKey
}

/**
 * Edits differ only in the headline for the user's own change; other members' edits share one key.
 */
const createEditHeadline = (self: TranslationKey): Headline => ({
  self,
  other: 'messagesReply.hasEditedTransaction',
})

/**
 * The `Record` type makes the compiler demand an entry for each edit type, so the lookup below
 * needs no fallback.
 */
const CHANGE_HEADLINES: Record<EditMessageType | 'REMOVE_TRANSACTION', Headline> = {
  EDIT_TRANSACTION: createEditHeadline('messagesReply.editedTransaction'),
  EDIT_TRANSACTION_DESCRIPTION: createEditHeadline('messagesReply.editedTransactionDescription'),
  EDIT_TRANSACTION_INFO: createEditHeadline('messagesReply.editedTransactionInfo'),
  EDIT_TRANSACTION_AMOUNT: createEditHeadline('messagesReply.editedTransactionAmount'),
  EDIT_TRANSACTION_DATE: createEditHeadline('messagesReply.editedTransactionDate'),
  EDIT_TRANSACTION_CURRENCY: createEditHeadline('messagesReply.editedTransactionCurrency'),
  EDIT_TRANSACTION_JARS_BUDGET: createEditHeadline('messagesReply.updateBudgeting'),
  EDIT_TRANSACTION_CATEGORY: createEditHeadline('messagesReply.changeCategorySuccess'),
  EDIT_TRANSACTION_TAGS: createEditHeadline('messagesReply.addedTagsSuccess'),
  EDIT_TRANSACTION_SPLITBILL: createEditHeadline('messagesReply.changeSplitSuccess'),
  EDIT_TRANSACTION_RECIPIENT: createEditHeadline('messagesReply.changeRecipientSuccess'),
  REMOVE_TRANSACTION: {
    self: 'messagesReply.deletedTransaction',
    other: 'messagesReply.hasDeletedTransaction',
  },
}

/**
 * The INCOME entry also serves as the fallback for a transaction type that has no entry here.
 */
const ADDITION_HEADLINES: Record<TransactionType, Headline> = {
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
 * Returns the headline of a message about a transaction. For an edit, pass `transactionType` only if the edit changed
 * the type.
 */
export function getMessageByType(
  type: keyof typeof CHANGE_HEADLINES | 'ADD_TRANSACTION',
  { senderId, receiverId }: ChatSender,
  transactionType = '',
): TranslationKey {
  // Decided before sender and receiver are compared, so both sides get the same headline: 'INCOME'
  // gives 'messagesReply.updatedIncomeType' whoever made the edit. The default '' skips this
  // branch and leads to the table.
  if (type === 'EDIT_TRANSACTION' && transactionType) {
    return transactionType === 'EXPENSE'
      ? 'messagesReply.updatedExpenseType'
      : 'messagesReply.updatedIncomeType'
  }
  // The cast checks nothing at run time. The default '' finds no entry, so an addition without a
  // type gets the INCOME headlines.
  const headline =
    type === 'ADD_TRANSACTION'
      ? (ADDITION_HEADLINES[transactionType as TransactionType] ?? ADDITION_HEADLINES.INCOME)
      : CHANGE_HEADLINES[type]
  // Null, undefined and '' count as the same id, so a message with neither id is treated as the
  // user's own change.
  const isOwnChange = (senderId ?? '') === (receiverId ?? '')
  return headline[isOwnChange ? 'self' : 'other']
}
