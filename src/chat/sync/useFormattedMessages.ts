import { useAppSelector } from '@/core/store/hooks'
import { plainCopy } from '@/core/store/plainCopy'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { useTranslate } from '@/core/translation/useTranslate'
import type { ChatMessage } from '@/core/types/chat'
import type { ChatRecord } from '@/data/chat/chatRecord'
import { writerOf } from './chatUsers'
import { formatTrackingMessages } from './formatTrackingMessages'

/**
 * Turns records of the server into messages, in their order. All that a message holds can be saved:
 * the live connection's date objects become texts, as in the pages that are asked for.
 */
export function useFormattedMessages() {
  const user = useAppSelector(getUserInfo)
  const profile = useAppSelector(getSelectedAccountProfile)
  const { dateFormatter } = useTranslate()

  return (records?: readonly (ChatRecord | null)[] | null): ChatMessage[] => {
    const present = (records ?? []).filter((record) => record !== null)
    return plainCopy(
      present.map((record) =>
        formatTrackingMessages(record, (type) => writerOf(type, user), profile, dateFormatter),
      ),
    )
  }
}
