import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { useRole } from '@/core/session/useRole'
import { getGlobalMessages } from '@/core/store/selectors/caching'
import { hideMessage } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { isFromAssistant } from '@/core/utils/chatMessages'
import { removeOutboxMessage, waitUntilReceived } from './outbox'
import { useLoadFirstChatPage } from './useLoadFirstChatPage'
import { useMainChatMessages } from './useMainChatMessages'
import { useProfileChat } from './useProfileChat'
import { useSaveMessage } from './useSaveMessage'
import { useThreadMessages } from './useThreadMessages'

/** New messages are animated only in lists that are longer than this. */
const MAX_LENGTH_WITHOUT_ANIMATION = 4

interface ChatScreenState {
  /** The first message of the open thread. Undefined in the main chat. */
  firstMessage?: ChatMessage
  threadId?: string
  /** Whether the thread belongs to the global chat. */
  isGlobal: boolean
  isOpen: boolean
  /** Whether the chat is open, or will open again when the user returns from the current screen. */
  isShown: boolean
  /** Whether the main chat screen shows the global chat. */
  isGlobalChat: boolean
  hasViewedGlobalChat: boolean
}

/** Returns the message lists of a chat screen, and functions that add and remove messages. */
export function useChatMessageLists(screen: ChatScreenState) {
  const { firstMessage, threadId, isGlobal, isOpen, isShown } = screen
  const { isGlobalChat, hasViewedGlobalChat } = screen
  const isMain = !firstMessage
  const { isPaidRole, isPaidRoleByUser } = useRole()
  const saveMessage = useSaveMessage()
  const isOnServer = isGlobal ? isPaidRoleByUser : isPaidRole
  const thread = useThreadMessages({ firstMessage, isGlobal, isOpen, isOnServer })
  const globalChat = useMainChatMessages({
    id: 'global',
    isGlobal: true,
    getCached: getGlobalMessages,
    isShown: isMain && isShown && hasViewedGlobalChat,
  })
  const profileChat = useProfileChat(isMain && isShown)

  function onSendMessage(added: ChatMessage[], isStored = true, isInGlobalChat = false) {
    const mainChat = isInGlobalChat ? globalChat : profileChat
    if ((firstMessage ? thread : mainChat).messages.length > MAX_LENGTH_WITHOUT_ANIMATION)
      animateNextLayout()
    if (firstMessage) thread.add(added)
    else mainChat.changeMessages((present) => [...added, ...present])
    // The server can store a reply only if it has the first message of the thread. Send this message first if the
    // assistant wrote it. A user's message is sent by the outbox.
    if (firstMessage && isFromAssistant(firstMessage) && thread.isFirstMessageUnsent())
      saveMessage(firstMessage, { isGlobal })
    const location = { threadId, isGlobal: firstMessage ? isGlobal : isInGlobalChat }
    for (const message of added) {
      // The first message of a thread belongs to the main chat, even if the user sends it again from the thread.
      saveMessage(message, message._id === firstMessage?._id ? { isGlobal } : location, !isStored)
    }
  }

  /**
   * Removes a message that announced a change, after the change has failed. The message must not be sent again,
   * because this would not repeat the change.
   */
  async function retractMessage(messageId: string) {
    animateNextLayout()
    store.dispatch(hideMessage(messageId))
    if (!(await waitUntilReceived(messageId))) removeOutboxMessage(messageId)
  }

  const isEmpty = useLoadFirstChatPage({
    isOpen: isMain && isOpen,
    profileChat,
    postMessages: onSendMessage,
  })

  return {
    thread,
    globalChat,
    profileChat,
    onSendMessage,
    retractMessage,
    isLoading: isMain ? isEmpty && !isGlobalChat : thread.isLoading,
  }
}
