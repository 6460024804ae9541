import { MESSAGE_TYPE } from '@/core/constants/messageTypes'
import type { LabelKey, TranslationKey } from '@/core/translation/keys'
import type { ChatSender } from '@/core/types/chat'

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

const replies = new Map<string, Reply>([
  [MESSAGE_TYPE.EDIT_TRANSACTION, edited('messagesReply.editedTransaction')],
  [MESSAGE_TYPE.EDIT_TRANSACTION_DESCRIPTION, edited('messagesReply.editedTransactionDescription')],
  [MESSAGE_TYPE.EDIT_TRANSACTION_INFO, edited('messagesReply.editedTransactionInfo')],
  [MESSAGE_TYPE.EDIT_TRANSACTION_AMOUNT, edited('messagesReply.editedTransactionAmount')],
  [MESSAGE_TYPE.EDIT_TRANSACTION_DATE, edited('messagesReply.editedTransactionDate')],
  [MESSAGE_TYPE.EDIT_TRANSACTION_CURRENCY, edited('messagesReply.editedTransactionCurrency')],
  [MESSAGE_TYPE.EDIT_TRANSACTION_JARS_BUDGET, edited('messagesReply.updateBudgeting')],
  [MESSAGE_TYPE.EDIT_TRANSACTION_CATEGORY, edited('messagesReply.changeCategorySuccess')],
  [MESSAGE_TYPE.EDIT_TRANSACTION_TAGS, edited('messagesReply.addedTagsSuccess')],
  [MESSAGE_TYPE.EDIT_TRANSACTION_SPLITBILL, edited('messagesReply.changeSplitSuccess')],
  [MESSAGE_TYPE.EDIT_TRANSACTION_RECIPIENT, edited('messagesReply.changeRecipientSuccess')],
  [
    MESSAGE_TYPE.REMOVE_TRANSACTION,
    { self: 'messagesReply.deletedTransaction', other: 'messagesReply.hasDeletedTransaction' },
  ],
])

const incomeAdded: Reply = {
  self: 'messagesReply.incomeAdded',
  other: 'messagesReply.hasCreatedTransaction',
}

const additions = new Map<string, Reply>([
  [
    'SEND_MONEY',
    { self: 'messagesReply.addSendMoneySuccess', other: 'messagesReply.hasGroupSendMoney' },
  ],
  [
    'GROUP_EXPENSE',
    { self: 'messagesReply.createSplitSuccess', other: 'messagesReply.hasGroupAddExpense' },
  ],
  ['EXPENSE', { self: 'messagesReply.expenseAdded', other: 'messagesReply.hasCreatedTransaction' }],
])

/**
 * The headline of a change to a transaction. With an edit comes the transaction's type only when the
 * edit changed it.
 */
export function getMessageByType(
  type: string,
  { senderId, receiverId }: ChatSender,
  transactionType = '',
): LabelKey {
  if (type === MESSAGE_TYPE.EDIT_TRANSACTION && transactionType) {
    return transactionType === 'EXPENSE'
      ? 'messagesReply.updatedExpenseType'
      : 'messagesReply.updatedIncomeType'
  }
  const reply =
    type === MESSAGE_TYPE.ADD_TRANSACTION
      ? (additions.get(transactionType) ?? incomeAdded)
      : replies.get(type)
  const isOwnChange = (senderId ?? '') === (receiverId ?? '')
  return reply?.[isOwnChange ? 'self' : 'other'] ?? ''
}
