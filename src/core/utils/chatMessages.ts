import type { CardMessageType } from '@/core/constants/cardKinds'
import type { ChatMessage, MessageOf } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'

/** Whether a message has one of the given types. Also narrows the type of the payload. */
export const isMessageOfType = <Type extends CardMessageType>(
  message: ChatMessage | undefined,
  types: readonly Type[],
): message is MessageOf<Type> => types.some((type) => type === message?.type)

/**
 * Whether the assistant sent a message. The assistant's avatar is an image from the app's files, and users have
 * a URL.
 */
export const isFromAssistant = ({ user }: Pick<ChatMessage, 'user'>) =>
  Boolean(user.avatar) && typeof user.avatar !== 'string'

type TransactionFlags = Pick<Transaction, 'isDisabled' | 'isDeleted'>

const deletedFlags: TransactionFlags = { isDisabled: true, isDeleted: true }

/**
 * Sets flags such as `isDeleted` for a transaction on every card that shows it. Skips disabled entries of list
 * cards.
 */
export function markTransactionInMessages(
  messages: readonly ChatMessage[],
  transactionId: string,
  flags: TransactionFlags,
): ChatMessage[] {
  const isTarget = hasId(transactionId)
  return messages.map(
    (message) =>
      markListed(message, (entry) => isTarget(entry) && !entry?.isDisabled, flags) ??
      markChanged(message, isTarget, flags) ??
      message,
  )
}

/** Marks a transaction as deleted on every card that shows it. */
export const formattedMessagesDeleted = (
  messages: readonly ChatMessage[],
  { _id }: Pick<Transaction, '_id'>,
) => markTransactionInMessages(messages, _id, deletedFlags)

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
      markListed(message, (entry) => isEdited(entry) && !entry?.isDisabled, deletedFlags) ??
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
 * Returns a copy of a message with changed transactions. The cast is safe, because only these fields change.
 */
const updateTransactionFields = (message: ChatMessage, changes: TransactionFields) =>
  ({ ...message, payload: { ...message.payload, ...changes } }) as ChatMessage

/** Sets flags for a transaction on a list card. Returns undefined if the card does not contain it. */
function markListed(message: ChatMessage, isTarget: EntryFilter, flags: TransactionFlags) {
  const { transactionGroups } = getTransactionFields(message)
  const transactions = markEntries(transactionGroups?.transactions, isTarget, flags)
  if (!transactions) return undefined
  return updateTransactionFields(message, {
    transactionGroups: { ...transactionGroups, transactions },
  })
}

/** Sets flags for a transaction on a card that reports a new, edited or deleted transaction. */
function markChanged(message: ChatMessage, isTarget: EntryFilter, flags: TransactionFlags) {
  const newValue = markEntries(getTransactionFields(message).newValue, isTarget, flags)
  return newValue && updateTransactionFields(message, { newValue })
}

function markEntries(
  entries: unknown,
  isTarget: EntryFilter,
  flags: TransactionFlags,
): Transaction[] | undefined {
  if (!Array.isArray(entries) || !entries.some(isTarget)) return undefined
  return entries.map((entry) => (isTarget(entry) ? { ...entry, ...flags } : entry))
}

function disableCard(message: ChatMessage, transactionId: string) {
  if (String(getTransactionFields(message).transactionId) !== transactionId) return undefined
  return { ...message, payload: { disableAction: true } } as ChatMessage
}
