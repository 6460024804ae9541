import { plainCopy } from '@/core/store/plainCopy'
import type { AccountProfile } from '@/core/types/accountProfile'
import type { ChatMessage } from '@/core/types/chat'
import type { UserInfo } from '@/core/types/user'
import type { ChatRecord } from '@/data/chat/chatRecord'
import { writerOf } from './chatUsers'
import type { FormatDate } from './formatDeactivateProfileMessage'
import { formatTrackingMessages } from './formatTrackingMessages'

interface RecordContext {
  user?: UserInfo | null
  profile?: AccountProfile
  formatDate?: FormatDate
}

/**
 * Converts server records to messages, in the same order. Dates from the live connection become strings, so that the
 * messages can be saved and compared with those from a request.
 */
export function formatRecords(
  records: readonly (ChatRecord | null)[] | null | undefined,
  { user, profile, formatDate }: RecordContext,
): ChatMessage[] {
  const existing = (records ?? []).filter((record) => record !== null)
  return plainCopy(
    existing.map((record) =>
      formatTrackingMessages(record, (type) => writerOf(type, user), profile, formatDate),
    ),
  )
}
