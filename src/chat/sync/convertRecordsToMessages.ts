import { deepClone } from '@/core/store/deepClone'
import type { AccountProfile } from '@/core/types/accountProfile'
import type { ChatMessage } from '@/core/types/chat'
import type { UserInfo } from '@/core/types/user'
import type { ChatRecord } from '@/data/chat/chatRecord'
import { getMessageAuthor } from './chatUsers'
import type { DateFormatter } from './formatDeactivateProfileMessage'
import { formatTrackingMessages } from './formatTrackingMessages'

interface RecordContext {
  user?: UserInfo | null
  profile?: AccountProfile
  formatDate?: DateFormatter
}

/**
 * Converts server records to messages, in the same order. Dates from the live connection become strings. The messages
 * can then be saved, and compared with those from a request.
 */
export function convertRecordsToMessages(
  records: readonly (ChatRecord | null)[] | null | undefined,
  { user, profile, formatDate }: RecordContext,
): ChatMessage[] {
  const existing = (records ?? []).filter((record) => record !== null)
  return deepClone(
    existing.map((record) =>
      formatTrackingMessages(record, (type) => getMessageAuthor(type, user), profile, formatDate),
    ),
  )
}
