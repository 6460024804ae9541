/*
 * Sends read marks to the server along two routes. A profile's chat or thread is marked as a
 * whole, under the selected profile's ID; in the global chat the unread messages are picked out
 * and sent by ID, and an empty pick sends nothing. Both routes first check the role that belongs
 * to them.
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

/**
 * Keeps the order of the messages and returns an empty array if none is unread, which the callers
 * take as a reason to send no request.
 */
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

    /** What the device has of it while it is in sight, or all when the user has moved on since. */
    markGlobalChatRead(isInSight: boolean) {
      if (!isPaidRoleByUser) return
      // Out of sight, the loaded messages no longer matter: the empty profile ID stands for the
      // global chat, and the call returns before any IDs are collected.
      if (!isInSight) return readChat({ accountProfileId: '' })
      const ids = unreadIds(getGlobalMessages(store.getState()))
      if (ids.length) readInGlobalChat({ ids, isChatReply: false, originChatHistoryId: '' })
    },

    markThreadRead(threadId: string, isGlobal: boolean, messages: readonly ChatMessage[]) {
      if (isGlobal ? !isPaidRoleByUser : !isPaidRole) return
      // A profile's thread is marked by its ID alone, so the messages argument matters just for
      // global threads.
      if (!isGlobal) return readThread({ originChatHistoryId: threadId, accountProfileId })
      const ids = unreadIds(messages)
      if (ids.length) readInGlobalChat({ ids, isChatReply: true, originChatHistoryId: threadId })
    },
  }
}
