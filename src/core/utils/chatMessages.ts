import { MESSAGE_TYPE } from '@/core/constants/messageTypes'
import type { LabelKey, TranslationKey } from '@/core/translation/keys'
import type { ChatMessage, ChatSender, MessageOf } from '@/core/types/chat'
import type { ChatPayloads } from '@/core/types/chatPayloads'
import type { Transaction } from '@/core/types/transaction'
import { dateFormatter } from './date'
import { deepEqual } from './deepEqual'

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
 * The reply to a change of a transaction. With an edit comes the transaction's type only when the
 * edit changed it.
 */
export function getMessageByType(
  type: string,
  { senderId, receiverId }: ChatSender,
  transactionType = '',
): LabelKey {
  const isOwnChange = (senderId ?? '') === (receiverId ?? '')
  if (type === MESSAGE_TYPE.EDIT_TRANSACTION && (isOwnChange || transactionType)) {
    return transactionType === 'EXPENSE'
      ? 'messagesReply.updatedExpenseType'
      : 'messagesReply.updatedIncomeType'
  }
  if (type === MESSAGE_TYPE.EDIT_TRANSACTION) return 'messagesReply.hasEditedTransaction'

  const reply =
    type === MESSAGE_TYPE.ADD_TRANSACTION
      ? (additions.get(transactionType) ?? incomeAdded)
      : replies.get(type)
  return reply?.[isOwnChange ? 'self' : 'other'] ?? ''
}

/** The type that the chat handles for a recognised intent. */
export function overrideMessageType(intent = '', isGroup = false): string {
  switch (intent) {
    case MESSAGE_TYPE.REPORT_EXPENSE:
    case MESSAGE_TYPE.REPORT_INCOME:
      return MESSAGE_TYPE.REPORT_TRANSACTIONS
    case MESSAGE_TYPE.UPDATE_EXPENSE:
    case MESSAGE_TYPE.UPDATE_INCOME:
      return MESSAGE_TYPE.UPDATE
    case MESSAGE_TYPE.ADD_EXPENSE:
    case MESSAGE_TYPE.ADD_INCOME:
      return isGroup ? MESSAGE_TYPE.SELECT_MEMBERS_SPLIT_BILL : intent
    case MESSAGE_TYPE.REPORT_TRANSACTIONS:
      return isGroup ? MESSAGE_TYPE.REPORT_TRANSACTION_SELECT_TYPE : intent
    default:
      return intent
  }
}

/** Whether a message is of one of the types, and so carries what their cards show. */
export const isOfType = <Type extends keyof ChatPayloads>(
  message: ChatMessage | undefined,
  types: readonly Type[],
): message is MessageOf<Type> => types.some((type) => type === message?.type)

type Marks = Pick<Transaction, 'isDisabled' | 'isDeleted'>

const gone: Marks = { isDisabled: true, isDeleted: true }

/** Greys a deleted transaction out on every card that shows it. */
export function formattedMessagesDeleted(
  messages: readonly ChatMessage[],
  deleted: Pick<Transaction, '_id'>,
): ChatMessage[] {
  const isDeleted = hasId(deleted._id)
  return messages.map(
    (message) =>
      markListed(message, isDeleted, gone) ?? markShown(message, isDeleted, gone) ?? message,
  )
}

/** Locks the cards that show a transaction as it was before its latest edit. */
export function formattedMessagesEdited({
  messages,
  transactionId,
}: {
  messages: readonly ChatMessage[]
  transactionId?: string | null
}): ChatMessage[] {
  if (!transactionId) return [...messages]

  const isEdited = hasId(transactionId)
  return messages.map(
    (message) =>
      markListed(message, (entry) => isEdited(entry) && !entry?.isDisabled, gone) ??
      markShown(message, isEdited, { isDisabled: true }) ??
      lock(message, transactionId) ??
      message,
  )
}

/** Stored cards may list anything, so an entry need not be there. */
type IsWanted = (entry: Transaction | null) => boolean

const hasId =
  (id: string): IsWanted =>
  (entry) =>
    String(entry?._id) === String(id)

/** Where the cards of any kind name transactions. */
interface Mentions {
  transactionGroups?: { transactions?: unknown }
  newValue?: unknown
  transactionId?: unknown
}

const mentionsOf = ({ payload }: ChatMessage) => (payload ?? {}) as Mentions

/** The message stays of its kind: only what its card says of transactions changes. */
const withMentions = (message: ChatMessage, changes: Mentions) =>
  ({ ...message, payload: { ...message.payload, ...changes } }) as ChatMessage

/** Marks a transaction of a list card; no message when the card does not list it. */
function markListed(message: ChatMessage, isWanted: IsWanted, marks: Marks) {
  const { transactionGroups } = mentionsOf(message)
  const transactions = mark(transactionGroups?.transactions, isWanted, marks)
  if (!transactions) return undefined
  return withMentions(message, { transactionGroups: { ...transactionGroups, transactions } })
}

/** Marks a transaction of a card that shows an addition, an edit or a deletion. */
function markShown(message: ChatMessage, isWanted: IsWanted, marks: Marks) {
  const newValue = mark(mentionsOf(message).newValue, isWanted, marks)
  return newValue && withMentions(message, { newValue })
}

function mark(entries: unknown, isWanted: IsWanted, marks: Marks): Transaction[] | undefined {
  if (!Array.isArray(entries) || !entries.some(isWanted)) return undefined
  return entries.map((entry) => (isWanted(entry) ? { ...entry, ...marks } : entry))
}

function lock(message: ChatMessage, transactionId: string) {
  if (String(mentionsOf(message).transactionId) !== transactionId) return undefined
  return { ...message, payload: { disableAction: true } } as ChatMessage
}

/** The current list with every message that has changed replaced by its fresh form. */
export function compareMessages(
  current: readonly ChatMessage[] = [],
  fresh: readonly ChatMessage[] = [],
): ChatMessage[] {
  const freshById = new Map(fresh.map((message) => [message._id, message]))
  return current.map((message) => {
    const counterpart = freshById.get(message._id)
    return counterpart && !deepEqual(message, counterpart) ? counterpart : message
  })
}

/** The messages of the first list that the second one lacks. */
export function getDifferenceMessages(
  first: readonly ChatMessage[] = [],
  second: readonly ChatMessage[] = [],
): ChatMessage[] {
  const known = new Set(second.map(({ _id }) => _id))
  return first.filter(({ _id }) => !known.has(_id))
}

/** A notice of the server carries a date as "{{name=milliseconds}}"; other braces are somebody's text. */
const datePlaceholder = /{{[^{}=]*=\s*(\d{1,15})\s*}}/

export const formatDeactivateProfileMessage = (text: string) =>
  text.replace(datePlaceholder, (_, time) => dateFormatter(new Date(Number(time)), 'date'))
