/*
 * Turns what the user has looked at into read requests, if the role allows it. Chats and threads
 * of a profile are marked whole, by profile ID, while global messages are marked by the IDs of the
 * unread ones at hand. The exception is a global chat that is out of view, which is marked whole
 * through the profile mutation with an empty profile ID.
 */
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getGlobalMessages } from '@/core/store/selectors/caching'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import {
  useUserReadAllChatMessages,
  useUserReadAllThreadChatMessages,
  useUserReadGlobalChatMessages,
} from '@/data/chat/useChatAPI'

const getUnreadIds = (messages: readonly ChatMessage[]) =>
  messages.filter(({ isUnRead }) => isUnRead).map(({ _id }) => _id)

/** Returns functions that mark messages as read on the server. Local profiles have no unread messages. */
export function useMarkMessagesAsRead() {
  // The selected ID can be the number -1 as well as text, and String gives the requests one form:
  // -1 becomes '-1'.
  const accountProfileId = String(useAppSelector(getSelectedAccountProfileId))
  const { isPaidRole, isPaidRoleByUser } = useRole()
  const { mutate: markChat } = useUserReadAllChatMessages()
  const { mutate: markReplies } = useUserReadAllThreadChatMessages()
  const { mutate: markGlobalMessages } = useUserReadGlobalChatMessages()

  return {
    markProfileChatRead() {
      if (isPaidRole) markChat({ accountProfileId })
    },

    /**
     * If the global chat is visible, marks its loaded messages as read. Otherwise, marks all of
     * them.
     */
    markGlobalChatRead(isVisible: boolean) {
      if (!isPaidRoleByUser) return
      if (!isVisible) return markChat({ accountProfileId: '' })
      // Reads the store at the time of the call rather than through a selector, so new messages
      // cause no render here and the list is current.
      const ids = getUnreadIds(getGlobalMessages(store.getState()))
      if (ids.length) markGlobalMessages({ ids, isChatReply: false, originChatHistoryId: '' })
    },

    markThreadRead(threadId: string, isGlobal: boolean, messages: readonly ChatMessage[]) {
      // The role that counts depends on the thread: isPaidRoleByUser for a global one, isPaidRole
      // for a profile's. The check comes first, so neither mutation runs without it.
      if (isGlobal ? !isPaidRoleByUser : !isPaidRole) return
      if (!isGlobal) return markReplies({ originChatHistoryId: threadId, accountProfileId })
      const ids = getUnreadIds(messages)
      if (ids.length) markGlobalMessages({ ids, isChatReply: true, originChatHistoryId: threadId })
    },
  }
}
