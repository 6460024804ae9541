import { toRecords } from '../base/collection.ts'
import { query } from '../base/database.ts'
import type { Window } from '../base/paging.ts'
import { sql } from '../base/sql.ts'
import type { ChatRecord } from './records.ts'

/** What a thread adds up to; its first message shows it. */
export interface Thread {
  messages: number
  unread: number
  latest: number
}

/** Always worked out from the records, never counted up: a reply can be stored before its head. */
export function threadOf({ _id, userId }: ChatRecord): Thread {
  const sums = sql`count(*) AS messages, sum(isUserRead = 0) AS unread, max(createdAt) AS latest`
  const thread = sql`SELECT ${sums} FROM chat WHERE headId = ${_id} AND userId = ${userId}`
  return query<Thread>(thread)[0] ?? { messages: 1, unread: 0, latest: 0 }
}

/**
 * The first messages of a chat's threads, the latest active first. A thread stands where its last
 * record does, so the page is full before older ones are looked at.
 */
export function mainRecords(userId: string, accountProfileId: string | null, window: Window) {
  const hasLater = sql`EXISTS (SELECT 1 FROM chat later
    WHERE later.headId = latest.headId AND later.userId = latest.userId
      AND later.createdAt > latest.createdAt AND later.accountProfileId IS latest.accountProfileId)`
  return toRecords<ChatRecord>(
    query(sql`SELECT head.doc FROM chat latest JOIN chat head ON head.id = latest.headId
      WHERE latest.userId = ${userId} AND latest.accountProfileId IS ${accountProfileId}
        AND NOT ${hasLater} AND head.userId = ${userId}
      ORDER BY latest.createdAt DESC LIMIT ${window.limit} OFFSET ${window.skip}`),
  )
}

/** One thread: its replies, newest first, then its first message. */
export function threadRecords(userId: string, headId: string, { skip, limit }: Window) {
  return toRecords<ChatRecord>(
    query(sql`SELECT doc FROM chat WHERE headId = ${headId} AND userId = ${userId}
      ORDER BY id = headId, createdAt DESC LIMIT ${limit} OFFSET ${skip}`),
  )
}

/** The transactions whose recording or change the thread tells of, in that order. */
export function transactionIdsOf({ _id, userId }: ChatRecord): string[] {
  const told = sql`SELECT transactionId FROM chat
    WHERE headId = ${_id} AND userId = ${userId} AND transactionId IS NOT NULL
    GROUP BY transactionId ORDER BY min(createdAt)`
  return query<{ transactionId: string }>(told).map((row) => row.transactionId)
}

/** The account's latest thread that tells of the transaction; one without a first message shows nothing. */
export function latestThreadAbout(userId: string, transactionId: string): string | undefined {
  const latest = sql`SELECT headId FROM chat
    WHERE transactionId = ${transactionId} AND userId = ${userId}
      AND headId IN (SELECT id FROM chat) ORDER BY createdAt DESC LIMIT 1`
  return query<{ headId: string }>(latest)[0]?.headId
}

/** What the account was last told of the transaction. */
export function latestNewsOf(userId: string, transactionId: string): ChatRecord | undefined {
  const latest = sql`SELECT doc FROM chat
    WHERE transactionId = ${transactionId} AND userId = ${userId} ORDER BY createdAt DESC LIMIT 1`
  return toRecords<ChatRecord>(query(latest))[0]
}

/** Unread messages of every chat that has any; the global chat's key is null. */
export function unreadCounts(userId: string): Map<string | null, number> {
  const counts = sql`SELECT accountProfileId, count(*) AS unread FROM chat
    WHERE userId = ${userId} AND isUserRead = 0 GROUP BY accountProfileId`
  const rows = query<{ accountProfileId: string | null; unread: number }>(counts)
  return new Map(rows.map((row) => [row.accountProfileId, row.unread]))
}
