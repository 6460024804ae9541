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
  const chat = useUserReadAllChatMessages()
  const thread = useUserReadAllThreadChatMessages()
  const globalChat = useUserReadGlobalChatMessages()

  return {
    markProfileChatRead() {
      if (isPaidRole) chat.mutate({ accountProfileId })
    },

    /** The messages that are in sight, or all when the user has moved on since. */
    markGlobalChatRead(inSight?: readonly ChatMessage[]) {
      if (!isPaidRoleByUser) return
      if (!inSight) chat.mutate({ accountProfileId: '' })
      else if (unreadIds(inSight).length) {
        globalChat.mutate({ ids: unreadIds(inSight), isChatReply: false, originChatHistoryId: '' })
      }
    },

    markThreadRead(threadId: string, isGlobal: boolean, messages: readonly ChatMessage[]) {
      if (isGlobal ? !isPaidRoleByUser : !isPaidRole) return
      if (!isGlobal) return thread.mutate({ originChatHistoryId: threadId, accountProfileId })
      const ids = unreadIds(messages)
      if (ids.length) globalChat.mutate({ ids, isChatReply: true, originChatHistoryId: threadId })
    },
  }
}
