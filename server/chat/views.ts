import { accounts } from '../accounts/account.ts'
import { query } from '../base/database.ts'
import { sql } from '../base/sql.ts'
import { findSeenBy, personIn } from '../profiles/past.ts'
import { transactionIn } from '../transactions/editHistory.ts'
import { type Transaction, transactions } from '../transactions/transaction.ts'
import { toTransaction } from '../transactions/views.ts'
import { type ChatRecord, isReply } from './records.ts'
import { tell } from './sentences.ts'
import { threadOf, transactionIdsOf } from './threads.ts'

/** A transaction's present state, or the last one that the reader may see. */
function findState(transactionId: string, readerId: string) {
  const transaction = transactions.get(transactionId)
  if (!transaction) return undefined
  const profile = findSeenBy(readerId, transaction.accountProfileId)
  return { profile, transaction: transactionIn(profile, transaction) }
}

/** The state of a transaction under the message that began its thread. */
function toProcessed(transactionId: string, readerId: string) {
  const state = findState(transactionId, readerId)
  if (!state) return []
  const { transaction, profile } = state
  const view = toTransaction(transaction, readerId, profile)
  const type = transaction.isDeleted ? 'REMOVE_TRANSACTION' : 'EDIT_TRANSACTION'
  const isNew = transaction.lastEdit.type === 'new'
  return [{ ...view, transactionEdit: isNew ? null : { ...view.transactionEdit, type } }]
}

function hasLaterNews(record: ChatRecord, transactionId: string): boolean {
  const later = sql`SELECT 1 FROM chat WHERE transactionId = ${transactionId}
    AND userId = ${record.userId} AND createdAt > ${record.createdAt} LIMIT 1`
  return query(later).length > 0
}

/** A transaction as it was when the record was written; once the reader has later news of it, it offers no more actions. */
const toCopy = (record: ChatRecord) => (copy: Transaction) => {
  const state = findState(copy._id, record.userId)
  return {
    ...toTransaction(copy, record.userId, state?.profile),
    isDeleted: state?.transaction.isDeleted ?? true,
    disableAction: hasLaterNews(record, copy._id),
  }
}

/** A row of a list leads to its transaction time and again, and shows what has become of it since. */
const toListed = (record: ChatRecord) => (listed: Transaction) => {
  const state = findState(listed._id, record.userId)
  const isGone = state?.transaction.isDeleted ?? true
  return {
    ...toTransaction(state?.transaction ?? listed, record.userId, state?.profile),
    isDeleted: isGone,
    disableAction: isGone,
  }
}

/** What the server tells by the record, in the words of today's reader. */
function toldBy({ news, userId }: ChatRecord) {
  const reader = news && accounts.get(userId)
  return reader ? tell(news, reader) : {}
}

/** The line that stands for the record's thread, if the server has one for it. */
export const summaryOf = (record: ChatRecord | undefined) => record && toldBy(record).summary

function toPayload(record: ChatRecord) {
  const { payload, previous, edited, listed } = record
  const { text } = toldBy(record)
  const [, ...details] = payload.texts ?? []
  const copy = toCopy(record)
  return {
    actions: [],
    ...payload,
    ...(text && { texts: [text, ...details] }),
    ...(previous && { previousTransaction: copy(previous) }),
    ...(edited && { editedTransaction: copy(edited) }),
    ...(listed && {
      transactionList: {
        ...(payload.transactionList as object),
        transactions: listed.map(toListed(record)),
      },
    }),
  }
}

const toThread = (head: ChatRecord) => {
  const { messages, unread, latest } = threadOf(head)
  return {
    lastMessageAt: new Date(latest),
    threadMessageCount: messages,
    newThreadMessageCount: unread,
    processedTransactions: transactionIdsOf(head).flatMap((id) => toProcessed(id, head.userId)),
  }
}

/** Who sent it, as the reader may know them: a notice in the global chat is about a profile, too. */
function senderOf({ userId, accountProfileId, senderId, payload }: ChatRecord) {
  const about = payload.accountProfile as { _id: string } | undefined
  return personIn(findSeenBy(userId, accountProfileId ?? about?._id ?? null), senderId)
}

/** A record with every field that either channel sends. */
export function toChatRecord(record: ChatRecord) {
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
    senderProfileName: senderOf(record).name,
    receiverId: userId,
    isUserRead,
    threadSummary: summaryOf(record),
    payload: [toPayload(record)],
    ...(isReply(record) ? { lastMessageAt: new Date(record.createdAt) } : toThread(record)),
  }
}
