import { parseRecords } from '../base/collection.ts'
import { queryRows } from '../base/database.ts'
import type { PageWindow } from '../base/paging.ts'
import { sql } from '../base/sql.ts'
import type { ChatRecord } from './records.ts'

/** Shown below the first message of a thread. `latest` is the time of the latest message. */
export interface ThreadSummary {
  messages: number
  unread: number
  latest: number
}

/** Counts the messages of a thread. A stored counter would be wrong if a reply arrived before the first message. */
export function summarizeThread({ _id, userId }: ChatRecord): ThreadSummary {
  const sums = sql`count(*) AS messages, sum(isUserRead = 0) AS unread, max(createdAt) AS latest`
  const thread = sql`SELECT ${sums} FROM chat WHERE headId = ${_id} AND userId = ${userId}`
  return queryRows<ThreadSummary>(thread)[0] ?? { messages: 1, unread: 0, latest: 0 }
}

/**
 * Returns the first message of each thread in a chat. The thread with the latest message comes first.
 *
 * The query reads the messages from new to old and stops when the page is full, so it stays fast in long chats.
 */
export function readFirstMessagesOfThreads(
  userId: string,
  accountProfileId: string | null,
  window: PageWindow,
) {
  const hasLater = sql`EXISTS (SELECT 1 FROM chat later
    WHERE later.headId = latest.headId AND later.userId = latest.userId
      AND later.createdAt > latest.createdAt AND later.accountProfileId IS latest.accountProfileId)`
  return parseRecords<ChatRecord>(
    queryRows(sql`SELECT head.doc FROM chat latest JOIN chat head ON head.id = latest.headId
      WHERE latest.userId = ${userId} AND latest.accountProfileId IS ${accountProfileId}
        AND NOT ${hasLater} AND head.userId = ${userId}
      ORDER BY latest.createdAt DESC LIMIT ${window.limit} OFFSET ${window.skip}`),
  )
}

/** Returns the replies of a thread, newest first, followed by its first message. */
export function readThreadMessages(userId: string, headId: string, { skip, limit }: PageWindow) {
  return parseRecords<ChatRecord>(
    queryRows(sql`SELECT doc FROM chat WHERE headId = ${headId} AND userId = ${userId}
      ORDER BY id = headId, createdAt DESC LIMIT ${limit} OFFSET ${skip}`),
  )
}

/**
 * Returns the ids of the transactions that a thread mentions, in the order in which they were first mentioned.
 */
export function findTransactionIdsInThread({ _id, userId }: ChatRecord): string[] {
  const transactionIds = sql`SELECT transactionId FROM chat
    WHERE headId = ${_id} AND userId = ${userId} AND transactionId IS NOT NULL
    GROUP BY transactionId ORDER BY min(createdAt)`
  return queryRows<{ transactionId: string }>(transactionIds).map((row) => row.transactionId)
}

/**
 * Returns the id of the latest thread that mentions a transaction. Ignores threads without their first
 * message, because the app does not show them.
 */
export function findLatestThreadId(userId: string, transactionId: string): string | undefined {
  const latest = sql`SELECT headId FROM chat
    WHERE transactionId = ${transactionId} AND userId = ${userId}
      AND headId IN (SELECT id FROM chat) ORDER BY createdAt DESC LIMIT 1`
  return queryRows<{ headId: string }>(latest)[0]?.headId
}

/** Returns the latest message about a transaction in the user's chat. */
export function findLatestNotice(userId: string, transactionId: string): ChatRecord | undefined {
  const latest = sql`SELECT doc FROM chat
    WHERE transactionId = ${transactionId} AND userId = ${userId} ORDER BY createdAt DESC LIMIT 1`
  return parseRecords<ChatRecord>(queryRows(latest))[0]
}

/** Returns the number of unread messages for each profile id. The global chat has the key null. */
export function countUnreadMessages(userId: string): Map<string | null, number> {
  const counts = sql`SELECT accountProfileId, count(*) AS unread FROM chat
    WHERE userId = ${userId} AND isUserRead = 0 GROUP BY accountProfileId`
  const rows = queryRows<{ accountProfileId: string | null; unread: number }>(counts)
  return new Map(rows.map((row) => [row.accountProfileId, row.unread]))
}
