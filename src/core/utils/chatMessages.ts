import type { CardMessageType } from '@/core/constants/cardKinds'
import type { ChatMessage, MessageOf } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'

/** Whether a message has one of the given types. Narrows the type of its payload. */
export const isMessageOfType = <Type extends CardMessageType>(
  message: ChatMessage | undefined,
  types: readonly Type[],
): message is MessageOf<Type> => types.some((type) => type === message?.type)

/** Whether the assistant sent a message. Its avatar is an image of the app, while users have a URL. */
export const isFromAssistant = ({ user }: Pick<ChatMessage, 'user'>) =>
  Boolean(user.avatar) && typeof user.avatar !== 'string'

type Marks = Pick<Transaction, 'isDisabled' | 'isDeleted'>

const deletedMarks: Marks = { isDisabled: true, isDeleted: true }

/** Adds marks to a transaction on every card that shows it. Disabled entries of list cards are skipped. */
export function markTransactionInMessages(
  messages: readonly ChatMessage[],
  transactionId: string,
  marks: Marks,
): ChatMessage[] {
  const isTarget = hasId(transactionId)
  return messages.map(
    (message) =>
      markListed(message, (entry) => isTarget(entry) && !entry?.isDisabled, marks) ??
      markChanged(message, isTarget, marks) ??
      message,
  )
}

/** Marks a transaction as deleted on every card that shows it. */
export const formattedMessagesDeleted = (
  messages: readonly ChatMessage[],
  { _id }: Pick<Transaction, '_id'>,
) => markTransactionInMessages(messages, _id, deletedMarks)

/** Disables the cards that show a transaction as it was before its latest edit. */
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
      markListed(message, (entry) => isEdited(entry) && !entry?.isDisabled, deletedMarks) ??
      markChanged(message, isEdited, { isDisabled: true }) ??
      disableCard(message, transactionId) ??
      message,
  )
}

/** The entry can be null, because stored cards may be damaged. */
type EntryFilter = (entry: Transaction | null) => boolean

const hasId =
  (id: string): EntryFilter =>
  (entry) =>
    String(entry?._id) === String(id)

/** The payload fields in which cards refer to transactions. */
interface TransactionFields {
  transactionGroups?: { transactions?: unknown }
  newValue?: unknown
  transactionId?: unknown
}

const getTransactionFields = ({ payload }: ChatMessage) => (payload ?? {}) as TransactionFields

/**
 * Returns a copy of a message with other transactions. Its type stays valid, because only these fields change.
 */
const updateTransactionFields = (message: ChatMessage, changes: TransactionFields) =>
  ({ ...message, payload: { ...message.payload, ...changes } }) as ChatMessage

/** Marks a transaction on a list card. Returns undefined if the card does not contain it. */
function markListed(message: ChatMessage, isTarget: EntryFilter, marks: Marks) {
  const { transactionGroups } = getTransactionFields(message)
  const transactions = markEntries(transactionGroups?.transactions, isTarget, marks)
  if (!transactions) return undefined
  return updateTransactionFields(message, {
    transactionGroups: { ...transactionGroups, transactions },
  })
}

/** Marks a transaction on a card about a new, edited or deleted transaction. */
function markChanged(message: ChatMessage, isTarget: EntryFilter, marks: Marks) {
  const newValue = markEntries(getTransactionFields(message).newValue, isTarget, marks)
  return newValue && updateTransactionFields(message, { newValue })
}

function markEntries(
  entries: unknown,
  isTarget: EntryFilter,
  marks: Marks,
): Transaction[] | undefined {
  if (!Array.isArray(entries) || !entries.some(isTarget)) return undefined
  return entries.map((entry) => (isTarget(entry) ? { ...entry, ...marks } : entry))
}

function disableCard(message: ChatMessage, transactionId: string) {
  if (String(getTransactionFields(message).transactionId) !== transactionId) return undefined
  return { ...message, payload: { disableAction: true } } as ChatMessage
}
