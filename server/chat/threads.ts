import { toRecords } from '../base/collection.ts'
import { query } from '../base/database.ts'
import type { ChatRecord } from './records.ts'

export interface Window {
  skip: number
  limit: number
}

/** What a thread adds up to; its first message shows it. */
export interface Thread {
  messages: number
  unread: number
  latest: number
}

/** Always worked out from the records, never counted up: a reply can be stored before its head. */
const SUMS = 'count(*) AS messages, sum(isUserRead = 0) AS unread, max(createdAt) AS latest'

export function threadOf(head: ChatRecord): Thread {
  const sql = `SELECT ${SUMS} FROM chat WHERE headId = ? AND userId = ?`
  return query<Thread>(sql, head._id, head.userId)[0] ?? { messages: 1, unread: 0, latest: 0 }
}

/** The first messages of a chat's threads, the latest active first. */
export function mainRecords(userId: string, accountProfileId: string | null, window: Window) {
  const threads = `SELECT headId, max(createdAt) AS latest FROM chat
    WHERE userId = ? AND accountProfileId IS ? GROUP BY headId`
  const sql = `SELECT doc FROM (${threads}) thread JOIN chat ON chat.id = thread.headId
    WHERE userId = ? ORDER BY latest DESC LIMIT ? OFFSET ?`
  const { limit, skip } = window
  return toRecords<ChatRecord>(query(sql, userId, accountProfileId, userId, limit, skip))
}

/** One thread: its replies, newest first, then its first message. */
export function threadRecords(userId: string, headId: string, { skip, limit }: Window) {
  const sql = `SELECT doc FROM chat WHERE headId = ? AND userId = ?
    ORDER BY id = headId, createdAt DESC LIMIT ? OFFSET ?`
  return toRecords<ChatRecord>(query(sql, headId, userId, limit, skip))
}

/** The transactions whose recording or change the thread tells of, in that order. */
export function transactionIdsOf(head: ChatRecord): string[] {
  const sql = `SELECT transactionId FROM chat
    WHERE headId = ? AND userId = ? AND transactionId IS NOT NULL
    GROUP BY transactionId ORDER BY min(createdAt)`
  return query<{ transactionId: string }>(sql, head._id, head.userId).map(
    (row) => row.transactionId,
  )
}

/** The account's latest thread that tells of the transaction; one without a first message shows nothing. */
export function latestThreadAbout(userId: string, transactionId: string): string | undefined {
  const sql = `SELECT headId FROM chat WHERE transactionId = ? AND userId = ?
    AND headId IN (SELECT id FROM chat) ORDER BY createdAt DESC LIMIT 1`
  return query<{ headId: string }>(sql, transactionId, userId)[0]?.headId
}

/** Unread messages of every chat that the account has records in; the global chat's key is null. */
export function unreadCounts(userId: string): Map<string | null, number> {
  const sql = `SELECT accountProfileId, sum(isUserRead = 0) AS unread FROM chat
    WHERE userId = ? GROUP BY accountProfileId`
  const rows = query<{ accountProfileId: string | null; unread: number }>(sql, userId)
  return new Map(rows.map((row) => [row.accountProfileId, row.unread]))
}
