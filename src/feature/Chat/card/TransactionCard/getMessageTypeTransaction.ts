import type { EditMessageType, MessageType } from '@/core/constants/messageTypes'
import type { TranslationKey } from '@/core/translation/keys'
import type { ChatSender } from '@/core/types/chat'
import type { TransactionEdit } from '@/core/types/transaction'

type ActionText = 'createdBy' | 'editedBy' | 'deletedBy' | 'lastEdit'

/**
 * The text on a transaction's card for each type of message, such as "Created by An". Lists name
 * the member who edited the transaction last, and other messages name their sender.
 */
const ACTION_TEXTS: Partial<Record<MessageType, ActionText>> &
  Record<EditMessageType, ActionText | undefined> = {
  ADD_TRANSACTION: 'createdBy',
  ADD_EXPENSE: 'createdBy',
  ADD_INCOME: 'createdBy',
  SEND_MONEY: 'createdBy',
  GROUP_EXPENSE: 'createdBy',
  REMOVE_TRANSACTION: 'deletedBy',
  EDIT_TRANSACTION: 'editedBy',
  EDIT_TRANSACTION_CATEGORY: 'editedBy',
  EDIT_TRANSACTION_TAGS: 'editedBy',
  EDIT_TRANSACTION_JARS_BUDGET: 'editedBy',
  EDIT_TRANSACTION_DESCRIPTION: 'editedBy',
  EDIT_TRANSACTION_INFO: 'editedBy',
  EDIT_TRANSACTION_SPLITBILL: 'editedBy',
  EDIT_TRANSACTION_AMOUNT: 'editedBy',
  EDIT_TRANSACTION_DATE: 'editedBy',
  // The only edit that does not name the member.
  EDIT_TRANSACTION_CURRENCY: undefined,
  EDIT_TRANSACTION_RECIPIENT: 'editedBy',
  LIST_EXPENSE: 'lastEdit',
  LIST_INCOME: 'lastEdit',
  SHOW_LIST_SEND_MONEY: 'lastEdit',
  LIST_SEND_MONEY: 'lastEdit',
  LIST_TRANSACTION: 'lastEdit',
}

/** The texts for a transaction's last change. Every type that is missing here is an edit. */
const LAST_EDIT_TEXTS = new Map<string, 'createdBy' | 'deletedBy'>([
  ['new', 'createdBy'],
  ['REMOVE_TRANSACTION', 'deletedBy'],
])

interface TransactionChange {
  messageType?: MessageType
  senderInfo?: ChatSender
  transactionEdit?: TransactionEdit | null
  /** The id of the signed-in user. */
  userId: string
}

/** Returns who created, edited or deleted a transaction, such as "Edited by Binh". */
export function getMessageTypeTransaction(
  { messageType, senderInfo, transactionEdit, userId }: TransactionChange,
  t: (key: TranslationKey) => string,
): string {
  const actionText = messageType && ACTION_TEXTS[messageType]
  if (!actionText) return ''
  const you = t('profileSharing.you').toLowerCase()
  if (actionText === 'lastEdit') {
    const { type = '', userId: editorId, userProfileName } = transactionEdit ?? {}
    const editor = String(editorId) === userId ? you : (userProfileName ?? '')
    return `${t(`transactionHistory.${LAST_EDIT_TEXTS.get(type) ?? 'editedBy'}`)} ${editor}`
  }
  const { senderId, receiverId, senderProfileName } = senderInfo ?? {}
  const isOwn = senderId === receiverId || senderProfileName === 'profileSharing.you'
  return `${t(`transactionHistory.${actionText}`)} ${isOwn ? you : (senderProfileName ?? '')}`
}
