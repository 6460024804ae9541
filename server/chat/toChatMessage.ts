import { accounts } from '../accounts/account.ts'
import { queryRows } from '../base/database.ts'
import { sql } from '../base/sql.ts'
import { findProfileSeenBy, getVisibleNameAndPicture } from '../profiles/snapshots.ts'
import { getVisibleTransaction } from '../transactions/editHistory.ts'
import { toTransactionView } from '../transactions/toTransactionView.ts'
import { type Transaction, transactions } from '../transactions/transaction.ts'
import { describeEvent } from './describeEvent.ts'
import { type ChatRecord, isReply } from './records.ts'
import { findTransactionsInThread, summarizeThread } from './threads.ts'

/** Returns the current state of a transaction, or the last one that the reader may see. */
function findVisibleState(transactionId: string, readerId: string) {
  const transaction = transactions.get(transactionId)
  if (!transaction) return undefined
  const profile = findProfileSeenBy(readerId, transaction.accountProfileId)
  return { profile, transaction: getVisibleTransaction(profile, transaction) }
}

/**
 * Returns the state of a transaction for the first message of its thread, or an empty list if it no longer
 * exists.
 */
function toProcessedTransaction(transactionId: string, readerId: string) {
  const state = findVisibleState(transactionId, readerId)
  if (!state) return []
  const { transaction, profile } = state
  const view = toTransactionView(transaction, readerId, profile)
  const type = transaction.isDeleted ? 'REMOVE_TRANSACTION' : 'EDIT_TRANSACTION'
  const isNew = transaction.lastEdit.type === 'new'
  return [{ ...view, transactionEdit: isNew ? null : { ...view.transactionEdit, type } }]
}

function hasLaterNotice(record: ChatRecord, transactionId: string): boolean {
  const later = sql`SELECT 1 FROM chat WHERE transactionId = ${transactionId}
    AND userId = ${record.userId} AND createdAt > ${record.createdAt} LIMIT 1`
  return queryRows(later).length > 0
}

/**
 * Converts a copy of a transaction, which has the values from the time of the message. If there is a later notice about
 * the transaction, the actions of the copy are disabled.
 */
const toTransactionCopy = (record: ChatRecord) => (copy: Transaction) => {
  const state = findVisibleState(copy._id, record.userId)
  return {
    ...toTransactionView(copy, record.userId, state?.profile),
    isDeleted: state?.transaction.isDeleted ?? true,
    disableAction: hasLaterNotice(record, copy._id),
  }
}

/** Converts a transaction of a list with its current values. Its actions stay enabled until it is deleted. */
const toListedTransaction = (record: ChatRecord) => (listed: Transaction) => {
  const state = findVisibleState(listed._id, record.userId)
  const isDeleted = state?.transaction.isDeleted ?? true
  return {
    ...toTransactionView(state?.transaction ?? listed, record.userId, state?.profile),
    isDeleted,
    disableAction: isDeleted,
  }
}

/** Returns the texts that the server writes for a message, in the reader's current language. */
function writeTexts({ news, userId }: ChatRecord) {
  const reader = news && accounts.get(userId)
  return reader ? describeEvent(news, reader) : {}
}

/** Returns the summary of a thread, if the server writes one for its first message. */
export const getThreadSummary = (record: ChatRecord | undefined) =>
  record && writeTexts(record).summary

function toPayload(record: ChatRecord) {
  const { payload, previous, edited, listed } = record
  const { text } = writeTexts(record)
  const [, ...details] = payload.texts ?? []
  const copy = toTransactionCopy(record)
  return {
    actions: [],
    ...payload,
    ...(text && { texts: [text, ...details] }),
    ...(previous && { previousTransaction: copy(previous) }),
    ...(edited && { editedTransaction: copy(edited) }),
    ...(listed && {
      transactionList: {
        ...(payload.transactionList as object),
        transactions: listed.map(toListedTransaction(record)),
      },
    }),
  }
}

const toThread = (head: ChatRecord) => {
  const { messages, unread, latest } = summarizeThread(head)
  return {
    lastMessageAt: new Date(latest),
    threadMessageCount: messages,
    newThreadMessageCount: unread,
    processedTransactions: findTransactionsInThread(head).flatMap((id) =>
      toProcessedTransaction(id, head.userId),
    ),
  }
}

/**
 * Returns the sender with the name that the reader may see. Notices in the global chat can be about a profile,
 * too.
 */
function findSender({ userId, accountProfileId, senderId, payload }: ChatRecord) {
  const about = payload.accountProfile as { _id: string } | undefined
  return getVisibleNameAndPicture(
    findProfileSeenBy(userId, accountProfileId ?? about?._id ?? null),
    senderId,
  )
}

/** Converts a record to a message with all fields that GraphQL or the live connection needs. */
export function toChatMessage(record: ChatRecord) {
  const { _id, userId, accountProfileId, headId, chatType, senderId, isUserRead } = record
  return {
    _id,
    userId,
    accountProfileId,
    chatHistoryId: headId,
    isChatReply: isReply(record),
    createdAt: new Date(record.createdAt),
    chatType,
    senderId,
    senderProfileName: findSender(record).name,
    receiverId: userId,
    isUserRead,
    threadSummary: getThreadSummary(record),
    payload: [toPayload(record)],
    ...(isReply(record) ? { lastMessageAt: new Date(record.createdAt) } : toThread(record)),
  }
}
