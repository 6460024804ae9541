/*
 * Reports read messages through three server mutations, chosen by chat and by main list or thread.
 * Profile chats and threads are marked whole by their id, whereas the global chat is marked by the
 * ids of unread messages if a list is given. Each function first checks the role flag for its chat
 * and sends nothing if it is not set.
 */
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import type { ChatMessage } from '@/core/types/chat'
import {
  useUserReadAllChatMessages,
  useUserReadAllThreadChatMessages,
  useUserReadGlobalChatMessages,
} from '@/data/chat/useChatAPI'

const unreadIds = (messages: readonly ChatMessage[]) =>
  messages.filter(({ isUnRead }) => isUnRead).map(({ _id }) => _id)

/** Tells the server what has been read; a profile of the device has nothing unread. */
export function useReadMarks() {
  const accountProfileId = String(useAppSelector(getSelectedAccountProfileId))
  const { isPaidRole, isPaidRoleByUser } = useRole()
  const { mutate: readChat } = useUserReadAllChatMessages()
  const { mutate: readThread } = useUserReadAllThreadChatMessages()
  const { mutate: readInGlobalChat } = useUserReadGlobalChatMessages()

  return {
    markProfileChatRead() {
      if (isPaidRole) readChat({ accountProfileId })
    },

    /** The messages that are in sight, or all when the user has moved on since. */
    markGlobalChatRead(inSight?: readonly ChatMessage[]) {
      if (!isPaidRoleByUser) return
      // An omitted list marks the whole global chat, addressed by an empty profile id, but an
      // empty list sends nothing.
      if (!inSight) readChat({ accountProfileId: '' })
      else if (unreadIds(inSight).length) {
        readInGlobalChat({ ids: unreadIds(inSight), isChatReply: false, originChatHistoryId: '' })
      }
    },

    markThreadRead(threadId: string, isGlobal: boolean, messages: readonly ChatMessage[]) {
      if (isGlobal ? !isPaidRoleByUser : !isPaidRole) return
      // For a profile thread, the messages argument is ignored, even if none is unread.
      if (!isGlobal) return readThread({ originChatHistoryId: threadId, accountProfileId })
      const ids = unreadIds(messages)
      if (ids.length) readInGlobalChat({ ids, isChatReply: true, originChatHistoryId: threadId })
    },
  }
}
