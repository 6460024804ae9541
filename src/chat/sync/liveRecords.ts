import type { LiveDocument } from '@/core/server/ddp/LiveDocuments'
import type { ChatRecord } from '@/data/chat/chatRecord'

/** A chat record from the live connection. Its times are `Date` objects. */
export type LiveRecord = LiveDocument & ChatRecord & { isChatReply?: boolean | null }

/**
 * Renames a field of records from the global chat, so that the id of the thread's first message has the same name in
 * all chats.
 */
export const normalizeGlobalRecord = (record: LiveRecord): LiveRecord => ({
  ...record,
  originChatHistoryId: record.originUserGlobalChatId as string | null,
})

const compareByTime = (field: 'createdAt' | 'lastMessageAt') => {
  const getTime = (record: LiveRecord) => new Date(record[field] ?? 0).getTime()
  return (a: LiveRecord, b: LiveRecord) => getTime(b) - getTime(a)
}

/**
 * Returns the first message of each thread. The thread with the latest activity comes first. Without a profile id,
 * returns the threads of the global chat.
 */
export const selectMainChatRecords = (
  records: readonly LiveRecord[],
  userId?: string,
  accountProfileId?: string,
): LiveRecord[] =>
  records
    .filter((record) => !record.isChatReply && record.userId === userId)
    .filter((record) => !accountProfileId || record.accountProfileId === accountProfileId)
    .sort(compareByTime('lastMessageAt'))

/** Returns the replies in a thread, newest first. */
export const selectThreadRecords = (
  records: readonly LiveRecord[],
  messageId: string,
): LiveRecord[] =>
  records
    .filter(({ originChatHistoryId }) => originChatHistoryId === messageId)
    .sort(compareByTime('createdAt'))
