import type { ChatMessage, MessageOf } from '@/core/types/chat'
import type { ChatPayloads } from '@/core/types/chatPayloads'
import type { Transaction } from '@/core/types/transaction'

/** Whether a message is of one of the types, and so carries what their cards show. */
export const isOfType = <Type extends keyof ChatPayloads>(
  message: ChatMessage | undefined,
  types: readonly Type[],
): message is MessageOf<Type> => types.some((type) => type === message?.type)

/** The assistant alone has a picture of the app's; a person's is an address. */
export const isFromAssistant = ({ user }: Pick<ChatMessage, 'user'>) =>
  Boolean(user.avatar) && typeof user.avatar !== 'string'

type Marks = Pick<Transaction, 'isDisabled' | 'isDeleted'>

const gone: Marks = { isDisabled: true, isDeleted: true }

/** Marks a transaction on every card; one that a list has disabled already stays as it is there. */
export function markTransaction(
  messages: readonly ChatMessage[],
  transactionId: string,
  marks: Marks,
): ChatMessage[] {
  const isMeant = hasId(transactionId)
  return messages.map(
    (message) =>
      markListed(message, (entry) => isMeant(entry) && !entry?.isDisabled, marks) ??
      markShown(message, isMeant, marks) ??
      message,
  )
}

/** Greys a deleted transaction out on every card that shows it. */
export const formattedMessagesDeleted = (
  messages: readonly ChatMessage[],
  { _id }: Pick<Transaction, '_id'>,
) => markTransaction(messages, _id, gone)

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
