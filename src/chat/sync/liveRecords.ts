import type { LiveDocument } from '@/core/server/ddp/LiveDocuments'
import type { ChatRecord } from '@/data/chat/chatRecord'

/** A record as the live connection brings it: its times are date objects. */
export type LiveRecord = LiveDocument & ChatRecord & { isChatReply?: boolean | null }

/** The global chat has a name of its own for the first message of a thread. */
export const fromGlobalChat = (record: LiveRecord): LiveRecord => ({
  ...record,
  originChatHistoryId: record.originUserGlobalChatId as string | null,
})

const latestFirst = (time: 'createdAt' | 'lastMessageAt') => {
  const timeOf = (record: LiveRecord) => new Date(record[time] ?? 0).getTime()
  return (one: LiveRecord, other: LiveRecord) => timeOf(other) - timeOf(one)
}

/** The messages of a chat that begin a thread, the latest active first; without a profile, the global one's. */
export const pickMain = (
  live: readonly LiveRecord[],
  userId?: string,
  accountProfileId?: string,
): LiveRecord[] =>
  live
    .filter((record) => !record.isChatReply && record.userId === userId)
    .filter((record) => !accountProfileId || record.accountProfileId === accountProfileId)
    .sort(latestFirst('lastMessageAt'))

export const pickThread = (live: readonly LiveRecord[], messageId: string): LiveRecord[] =>
  live
    .filter(({ originChatHistoryId }) => originChatHistoryId === messageId)
    .sort(latestFirst('createdAt'))
