import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getThreadMessages } from '@/core/store/selectors/caching'
import { getFailedMessages } from '@/core/store/selectors/outbox'
import { getUserInfo } from '@/core/store/selectors/user'
import type { ChatMessage } from '@/core/types/chat'

interface ChatLocation {
  /** Undefined in the main chat. */
  threadId?: string
  isGlobal: boolean
}

/** Returns the user's failed messages in a chat or thread, newest first. */
export function useFailedMessages({ threadId, isGlobal }: ChatLocation): ChatMessage[] {
  const accountProfileId = useAppSelector(getSelectedAccountProfileId)
  const userId = useAppSelector(getUserInfo)?._id
  const { isPaidRole } = useRole()
  const threads = useAppSelector(getThreadMessages)
  const chatId = isGlobal ? '' : String(accountProfileId)

  /**
   * Threads of local profiles are deleted at the end of a session. Their failed messages then
   * appear in the main chat.
   */
  const isThreadDeleted = (id: string) =>
    !isPaidRole && !threads.some(({ messageId }) => messageId === id)
  const isInThread = (id?: string | null) =>
    id && !isThreadDeleted(id) ? id === threadId : !threadId

  return useAppSelector(getFailedMessages)
    .filter((entry) => entry.userId === userId)
    .filter(
      (entry) =>
        entry.message._id === threadId ||
        (entry.accountProfileId === chatId && isInThread(entry.threadId)),
    )
    .map(({ message }) => message)
    .reverse()
}

/** Returns the ids of the threads that contain failed replies, so that the main chat can mark them. */
export function useThreadsWithFailedReplies(): Set<string> {
  const userId = useAppSelector(getUserInfo)?._id
  const replies = useAppSelector(getFailedMessages).filter((entry) => entry.userId === userId)
  return new Set(replies.flatMap(({ threadId }) => threadId ?? []))
}
