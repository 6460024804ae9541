import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { useRole } from '@/core/session/useRole'
import { getGlobalMessages } from '@/core/store/selectors/caching'
import { takeMessageBack } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { isFromAssistant } from '@/core/utils/chatMessages'
import { dropSaid, hasArrived } from './outbox'
import { useFirstPage } from './useFirstPage'
import { useKeepMessage } from './useKeepMessage'
import { useMainList } from './useMainList'
import { useProfileChat } from './useProfileChat'
import { useThread } from './useThread'

/** What a list moves by a new message is seen to move, once there is enough of it. */
const SHORT_LIST = 4

interface Screen {
  /** The first message of the thread that it shows; none on the main chat. */
  head?: ChatMessage
  threadId?: string
  /** The thread belongs to the global chat. */
  isGlobal: boolean
  isOpen: boolean
  /** Also while another screen lies above the chat that leads back to it. */
  isShown: boolean
  isGlobalChat: boolean
  hasViewedGlobalChat: boolean
}

/** The lists of one screen of the chat, and what is added to them. */
export function useChatLists(screen: Screen) {
  const { head, threadId, isGlobal, isOpen, isShown } = screen
  const { isGlobalChat, hasViewedGlobalChat } = screen
  const isMain = !head
  const { isPaidRole, isPaidRoleByUser } = useRole()
  const keepMessage = useKeepMessage()
  const isOnServer = isGlobal ? isPaidRoleByUser : isPaidRole
  const thread = useThread({ head, isGlobal, isOpen, isOnServer })
  const globalChat = useMainList({
    id: 'global',
    isGlobal: true,
    getCached: getGlobalMessages,
    isShown: isMain && isShown && hasViewedGlobalChat,
  })
  const profileChat = useProfileChat(isMain && isShown)

  function onSendMessage(added: ChatMessage[], isStored = true, isInGlobalChat = false) {
    const mainChat = isInGlobalChat ? globalChat : profileChat
    if ((head ? thread : mainChat).messages.length > SHORT_LIST) animateNextLayout()
    if (head) thread.add(added)
    else mainChat.changeMessages((present) => [...added, ...present])
    // The user's own words are on their way, or wait for the user to send them again.
    if (head && isFromAssistant(head) && thread.isHeadUnsent()) keepMessage(head, { isGlobal })
    const place = { threadId, isGlobal: head ? isGlobal : isInGlobalChat }
    for (const message of added) {
      // The first message of a thread belongs to the main chat, wherever it is sent again.
      keepMessage(message, message._id === head?._id ? { isGlobal } : place, !isStored)
    }
  }

  /**
   * For the announcement of a change that has failed. Sent again, it would change nothing, and the card
   * above it is to be tried again. Once the server has it, it is only hidden.
   */
  async function takeBack(messageId: string) {
    animateNextLayout()
    store.dispatch(takeMessageBack(messageId))
    if (!(await hasArrived(messageId))) dropSaid(messageId)
  }

  const isEmpty = useFirstPage({ isOpen: isMain && isOpen, profileChat, say: onSendMessage })

  return {
    thread,
    globalChat,
    profileChat,
    onSendMessage,
    takeBack,
    isLoading: isMain ? isEmpty && !isGlobalChat : thread.isLoading,
  }
}
