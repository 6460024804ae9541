import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getThreadMessages } from '@/core/store/selectors/caching'
import { getUnsent } from '@/core/store/selectors/outbox'
import { getUserInfo } from '@/core/store/selectors/user'
import type { ChatMessage } from '@/core/types/chat'

interface Place {
  /** None in a main chat. */
  threadId?: string
  isGlobal: boolean
}

/** What the user has said here and has to send again, newest first. */
export function useUnsentMessages({ threadId, isGlobal }: Place): ChatMessage[] {
  const accountProfileId = useAppSelector(getSelectedAccountProfileId)
  const userId = useAppSelector(getUserInfo)?._id
  const { isPaidRole } = useRole()
  const threads = useAppSelector(getThreadMessages)
  const chatId = isGlobal ? '' : String(accountProfileId)

  /** The threads of a device's profile go with the session. What is left of them begins anew. */
  const isLost = (id: string) => !isPaidRole && !threads.some(({ messageId }) => messageId === id)
  const isInPlace = (id?: string | null) => (id && !isLost(id) ? id === threadId : !threadId)

  return useAppSelector(getUnsent)
    .filter((entry) => entry.userId === userId)
    .filter(
      (entry) =>
        entry.message._id === threadId ||
        (entry.accountProfileId === chatId && isInPlace(entry.threadId)),
    )
    .map(({ message }) => message)
    .reverse()
}

/** The threads in which something waits to be sent again: nobody would look for it there. */
export function useUnsentReplies(): Set<string> {
  const userId = useAppSelector(getUserInfo)?._id
  const replies = useAppSelector(getUnsent).filter((entry) => entry.userId === userId)
  return new Set(replies.flatMap(({ threadId }) => threadId ?? []))
}
