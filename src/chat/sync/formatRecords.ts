import { plainCopy } from '@/core/store/plainCopy'
import type { AccountProfile } from '@/core/types/accountProfile'
import type { ChatMessage } from '@/core/types/chat'
import type { UserInfo } from '@/core/types/user'
import type { ChatRecord } from '@/data/chat/chatRecord'
import { writerOf } from './chatUsers'
import type { FormatDate } from './formatDeactivateProfileMessage'
import { formatTrackingMessages } from './formatTrackingMessages'

interface Reader {
  user?: UserInfo | null
  profile?: AccountProfile
  formatDate?: FormatDate
}

/**
 * Turns records of the server into messages, in their order. All that a message holds can be saved:
 * the live connection's date objects become texts, as in the pages that are asked for.
 */
export function formatRecords(
  records: readonly (ChatRecord | null)[] | null | undefined,
  { user, profile, formatDate }: Reader,
): ChatMessage[] {
  const present = (records ?? []).filter((record) => record !== null)
  return plainCopy(
    present.map((record) =>
      formatTrackingMessages(record, (type) => writerOf(type, user), profile, formatDate),
    ),
  )
}
