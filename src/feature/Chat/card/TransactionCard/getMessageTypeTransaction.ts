import type { EditMessageType, MessageType } from '@/core/constants/messageTypes'
import type { TranslationKey } from '@/core/translation/keys'
import type { ChatSender } from '@/core/types/chat'
import type { TransactionEdit } from '@/core/types/transaction'

type Source = 'createdBy' | 'editedBy' | 'deletedBy' | 'lastEdit'

/** A list names who changed each of its transactions last; anything else, who has caused the message. */
const SOURCES: Partial<Record<MessageType, Source>> & Record<EditMessageType, Source | undefined> =
  {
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
    // The one edit whose card names nobody.
    EDIT_TRANSACTION_CURRENCY: undefined,
    EDIT_TRANSACTION_RECIPIENT: 'editedBy',
    LIST_EXPENSE: 'lastEdit',
    LIST_INCOME: 'lastEdit',
    SHOW_LIST_SEND_MONEY: 'lastEdit',
    LIST_SEND_MONEY: 'lastEdit',
    LIST_TRANSACTION: 'lastEdit',
  }

/** By its type; anything else is an edit. */
const LAST_EDITS = new Map<string, 'createdBy' | 'deletedBy'>([
  ['new', 'createdBy'],
  ['REMOVE_TRANSACTION', 'deletedBy'],
])

interface Change {
  messageType?: MessageType
  senderInfo?: ChatSender
  transactionEdit?: TransactionEdit | null
  /** The signed-in user. */
  userId: string
}

/** Who has made, changed or deleted a transaction, as its card in the chat says it. */
export function getMessageTypeTransaction(
  { messageType, senderInfo, transactionEdit, userId }: Change,
  t: (key: TranslationKey) => string,
): string {
  const source = messageType && SOURCES[messageType]
  if (!source) return ''
  const you = t('profileSharing.you').toLowerCase()
  if (source === 'lastEdit') {
    const { type = '', userId: editorId, userProfileName } = transactionEdit ?? {}
    const editor = String(editorId) === userId ? you : (userProfileName ?? '')
    return `${t(`transactionHistory.${LAST_EDITS.get(type) ?? 'editedBy'}`)} ${editor}`
  }
  const { senderId, receiverId, senderProfileName } = senderInfo ?? {}
  const isOwn = senderId === receiverId || senderProfileName === 'profileSharing.you'
  return `${t(`transactionHistory.${source}`)} ${isOwn ? you : (senderProfileName ?? '')}`
}
