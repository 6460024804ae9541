import { Keyboard, type NativeScrollEvent } from 'react-native'
import { useChatMessageLists } from '@/chat/conversation/useChatMessageLists'
import { useSendMessage } from '@/chat/conversation/useSendMessage'
import { useTransactionCardHandlers } from '@/chat/conversation/useTransactionCardHandlers'
import { getCurrentUser } from '@/chat/sync/chatUsers'
import { getThreadId } from '@/chat/sync/getThreadId'
import { getIndexUnreadMessage } from '@/chat/sync/messageLists'
import { useChatTracker } from '@/chat/sync/useChatTracker'
import { SUGGEST_GROUP_QUICK_ACTIONS, SUGGEST_QUICK_ACTIONS } from '@/chat/understand/quickActions'
import { ChatProviderService } from '@/components/overlays/references'
import { DeviceScale } from '@/core/constants'
import { useAppSelector } from '@/core/store/hooks'
import {
  getSelectedAccountProfile,
  getUnreadCountByProfile,
} from '@/core/store/selectors/accountProfile'
import {
  getChatModalStatus,
  getIsDisableChatInput,
  getNavigateFromChat,
  getThreadSummary,
} from '@/core/store/selectors/chat'
import { getUserInfo } from '@/core/store/selectors/user'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'
import type { ChatMessage } from '@/core/types/chat'
import { useOnChange } from '@/core/utils/useOnChange'
import { useScrollToNewMessages } from '@/feature/Chat/list/useScrollToNewMessages'
import type { ScrollEvent } from './list/MessageList'
import { useChatTabs } from './useChatTabs'
import { useMarkMessagesAsRead } from './useMarkMessagesAsRead'
import { useMarkThreadAsRead } from './useMarkThreadAsRead'
import { useResetChat } from './useResetChat'
import { useThreadNavigation } from './useThreadNavigation'
import { useTypingIndicator } from './useTypingIndicator'

/** How long the keyboard takes to close, in milliseconds. */
const KEYBOARD_CLOSE_DURATION = 150

const INPUT_HEIGHT = DeviceScale.isiOS() ? 62 : 60

function handleCloseChatScreen() {
  Keyboard.dismiss()
  setTimeout(ChatProviderService.close, KEYBOARD_CLOSE_DURATION)
}

/** Whether less than two screens of older messages remain above the visible ones. */
const isNearOldest = ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) =>
  contentOffset.y > 0 && contentOffset.y + 3 * layoutMeasurement.height > contentSize.height

interface ChatScreenOptions {
  /** Clears the composer when the chat is reset. After sending, the composer clears itself. */
  onClearState: () => void
  /** The first message of the thread. Undefined in the main chat. */
  threadHeaderMessage?: ChatMessage
  /**
   * Whether the user has just sent the first message of the thread, which the assistant then
   * processes.
   */
  isReplying?: boolean
  /** Whether the thread belongs to the global chat. */
  isGlobal?: boolean
  /** The title of the thread until the server has summarised it. */
  labelHeader?: string
}

/**
 * Provides the data and actions of a chat screen: the main chat with its two tabs, or a thread.
 * Every message in the main chat has its own thread, where the assistant processes it and replies.
 */
export function useChatModule({
  onClearState,
  threadHeaderMessage: firstMessage,
  isReplying = false,
  isGlobal = false,
  labelHeader = '',
}: ChatScreenOptions) {
  useChatTracker()
  const user = useAppSelector(getUserInfo)
  const selectedAccountProfile = useAppSelector(getSelectedAccountProfile)
  const chatModalStatus = useAppSelector(getChatModalStatus)
  const isDisableChatInput = useAppSelector(getIsDisableChatInput)
  const isNavigateFromChat = useAppSelector(getNavigateFromChat)
  const storedSummary = useAppSelector(getThreadSummary)
  const { global, profile } = useAppSelector(getUnreadCountByProfile)

  const isThread = firstMessage !== undefined
  const threadId = firstMessage && getThreadId(firstMessage, isGlobal)
  const isOpen = chatModalStatus !== CHAT_MODAL_STATUS.CLOSE
  const isShown = isOpen || isNavigateFromChat

  const { isVisible, focusMessageId, goToThread } = useThreadNavigation({
    threadId,
    isGlobal,
    isOpen,
  })
  const { isGlobalChat, hasViewedGlobalChat, hasViewedProfileChat, showTab, resetTabs } =
    useChatTabs(isVisible && !isThread)
  const { thread, profileChat, globalChat, onSendMessage, retractMessage, isLoading } =
    useChatMessageLists({
      firstMessage,
      threadId,
      isGlobal,
      isOpen,
      isShown,
      isGlobalChat,
      hasViewedGlobalChat,
    })
  const { messages } = isThread ? thread : profileChat
  const commonMessages = globalChat.messages
  const { isTyping, setTyping } = useTypingIndicator(isGlobalChat ? commonMessages : messages)

  const minInputToolbarHeight = isDisableChatInput ? 0 : INPUT_HEIGHT
  const { clearOffset, scrollToNewest, ...scrolling } = useScrollToNewMessages({
    newestId: (isGlobalChat ? commonMessages : messages)[0]?._id,
    isGlobalChat,
    chatModalStatus,
    minInputToolbarHeight,
  })
  // Writing in a thread moves its first message to the end of the main chat. Scroll there when the
  // user comes back.
  useOnChange(focusMessageId, () => {
    if (focusMessageId && messages[0]?._id === focusMessageId) scrollToNewest()
  })

  const sending = useSendMessage({
    firstMessage,
    threadId,
    isGlobal,
    isReplying,
    isGlobalChat,
    setTyping,
    onSendMessage,
    goToThread,
    messages,
    onSent: scrollToNewest,
  })

  const cardChanges = useTransactionCardHandlers(threadId ?? '', onSendMessage)

  const readMarks = useMarkMessagesAsRead()
  useMarkThreadAsRead({ threadId, isGlobal, isOpen, firstMessage, messages })

  useResetChat({
    isThread,
    isOpen,
    isShown,
    isGlobalChat,
    onClose() {
      if (isThread) return
      if (hasViewedGlobalChat) readMarks.markGlobalChatRead(isGlobalChat)
      if (hasViewedProfileChat) readMarks.markProfileChatRead()
      resetTabs()
    },
    onClear() {
      thread.clear()
      profileChat.clearMessages()
      globalChat.clearMessages()
      scrollToNewest()
      onClearState()
    },
  })

  const unreadInThread = (isThread && messages.at(-1)?.newThreadMessageCount) || 0
  const unreadInMainChat = isGlobalChat ? global : profile

  return {
    currentUser: getCurrentUser(user),
    messages,
    commonMessages,
    indexOfProfile: getIndexUnreadMessage(messages, isThread),
    indexOfGlobal: getIndexUnreadMessage(commonMessages),
    selectedAccountProfile,
    chatModalStatus,
    isVisible,
    isGlobalChat,
    isTyping,
    isLoadMore: profileChat.isLoadMore,
    isLoading,
    isDisableChatInput,
    /**
     * True in the main chat. Has no effect on the order: every list has its newest message at the
     * bottom.
     */
    inverted: !isThread,
    suggestActions:
      selectedAccountProfile?.profileType === 'GROUP'
        ? SUGGEST_GROUP_QUICK_ACTIONS
        : SUGGEST_QUICK_ACTIONS,
    threadSummary: (storedSummary || labelHeader).replace(/<\/?b>/g, ''),
    unreadCount: { global, profile, thread: unreadInThread },
    numberMessage: isThread ? unreadInThread : unreadInMainChat,
    focusMessageId,

    setTyping,
    setMessages: (list: ChatMessage[]) => profileChat.changeMessages(() => list),
    ...sending,
    onSendMessage,
    retractMessage,
    ...cardChanges,
    handleCloseChatScreen,

    handleSwitchGlobalChat(showGlobalChat: boolean) {
      clearOffset()
      if (showGlobalChat !== isGlobalChat) showTab(showGlobalChat)
    },

    ...scrolling,
    onScroll(event: ScrollEvent) {
      scrolling.onScroll(event)
      if (isThread || !isNearOldest(event.nativeEvent)) return
      if (isGlobalChat) globalChat.showOlder()
      else profileChat.loadOlder()
    },
  }
}
