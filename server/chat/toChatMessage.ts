import { accounts } from '../accounts/account.ts'
import { queryRows } from '../base/database.ts'
import { toAmount, toHundredths } from '../base/money.ts'
import { sql } from '../base/sql.ts'
import { findProfileSeenBy, getVisibleNameAndPicture } from '../profiles/snapshots.ts'
import {
  convertEntriesToCurrency,
  filterByType,
  sumEntries,
} from '../reports/convertEntriesToCurrency.ts'
import { getVisibleTransaction } from '../transactions/editHistory.ts'
import { toTransactionView } from '../transactions/toTransactionView.ts'
import { type Transaction, transactions } from '../transactions/transaction.ts'
import { describeEvent } from './describeEvent.ts'
import { type ChatRecord, isReply } from './records.ts'
import { findTransactionIdsInThread, summarizeThread } from './threads.ts'

/** Returns a transaction as the reader may see it. Former members see it as it was when they left. */
function findVisibleState(transactionId: string, readerId: string) {
  const transaction = transactions.get(transactionId)
  if (!transaction) return undefined
  const profile = findProfileSeenBy(readerId, transaction.accountProfileId)
  return { profile, transaction: getVisibleTransaction(profile, transaction) }
}

/**
 * Converts a transaction for the first message of a thread, which shows all transactions of the thread.
 * Returns an empty list if the transaction no longer exists.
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
 * Converts the copy of a transaction that is stored in a message. Its buttons are disabled if a later message
 * shows a newer version of the transaction.
 */
const toTransactionCopy = (record: ChatRecord) => (copy: Transaction) => {
  const state = findVisibleState(copy._id, record.userId)
  return {
    ...toTransactionView(copy, record.userId, state?.profile),
    isDeleted: state?.transaction.isDeleted ?? true,
    disableAction: hasLaterNotice(record, copy._id),
  }
}

/**
 * Converts a transaction in a list. Lists show the current values, so
 * the buttons work until the transaction is deleted.
 */
const toListedTransaction = (record: ChatRecord) => (listed: Transaction) => {
  const state = findVisibleState(listed._id, record.userId)
  const isDeleted = state?.transaction.isDeleted ?? true
  return {
    ...toTransactionView(state?.transaction ?? listed, record.userId, state?.profile),
    isDeleted,
    disableAction: isDeleted,
  }
}

interface ListTotals {
  currency: string
  totalIncome: number
  totalExpense: number
}

/**
 * Returns the totals of a list with the current amounts of its transactions. Ignores transactions that were
 * recorded later, because they are not in the list.
 */
function updateTotals({ userId, listed = [] }: ChatRecord, list: ListTotals) {
  const current = listed
    .flatMap(({ _id }) => findVisibleState(_id, userId)?.transaction ?? [])
    .filter(({ isDeleted }) => !isDeleted)
  const before = convertEntriesToCurrency(listed, list.currency)
  const after = convertEntriesToCurrency(current, list.currency)
  const updateTotal = (total: number, type: Transaction['type']) =>
    toAmount(
      toHundredths(total) +
        sumEntries(filterByType(after, type)) -
        sumEntries(filterByType(before, type)),
    )
  return {
    totalIncome: updateTotal(list.totalIncome, 'INCOME'),
    totalExpense: updateTotal(list.totalExpense, 'EXPENSE'),
  }
}

/** Describes the event that a message reports, in the reader's current language. */
function describeMessageEvent({ news, userId }: ChatRecord) {
  const reader = news && accounts.get(userId)
  return reader ? describeEvent(news, reader) : {}
}

/** Returns a sentence such as "An invited Binh.", or undefined if the thread is not about such an event. */
export const getThreadSummary = (record: ChatRecord | undefined) =>
  record && describeMessageEvent(record).summary

function toPayload(record: ChatRecord) {
  const { payload, previous, edited, listed } = record
  const { text } = describeMessageEvent(record)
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
        ...(payload.transactionList as ListTotals),
        ...updateTotals(record, payload.transactionList as ListTotals),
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
    processedTransactions: findTransactionIdsInThread(head).flatMap((id) =>
      toProcessedTransaction(id, head.userId),
    ),
  }
}

/**
 * Returns the name and picture of the sender. Former members see them as they were when they left the profile.
 */
function findSender({ userId, accountProfileId, senderId, payload }: ChatRecord) {
  const about = payload.accountProfile as { _id: string } | undefined
  return getVisibleNameAndPicture(
    findProfileSeenBy(userId, accountProfileId ?? about?._id ?? null),
    senderId,
  )
}

/** Converts a stored message to the format that GraphQL and the live connection use. */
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
