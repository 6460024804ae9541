import { Keyboard, type NativeScrollEvent } from 'react-native'
import { useCardChanges } from '@/chat/conversation/useCardChanges'
import { useChatLists } from '@/chat/conversation/useChatLists'
import { useSending } from '@/chat/conversation/useSending'
import { getCurrentUser } from '@/chat/sync/chatUsers'
import { getIndexUnreadMessage } from '@/chat/sync/messageLists'
import { threadIdOf } from '@/chat/sync/threadIdOf'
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
import type { ScrollEvent } from './list/MessageList'
import { useListScrolling } from './list/useListScrolling'
import { useChatVisit } from './useChatVisit'
import { useOpenThread } from './useOpenThread'
import { useReadMarks } from './useReadMarks'
import { useReadThread } from './useReadThread'
import { useTabs } from './useTabs'
import { useTypingIndicator } from './useTypingIndicator'

/** The keyboard is on its way down. */
const KEYBOARD_TIME = 150

const INPUT_HEIGHT = DeviceScale.isiOS() ? 62 : 60

function handleCloseChatScreen() {
  Keyboard.dismiss()
  setTimeout(ChatProviderService.close, KEYBOARD_TIME)
}

/** Older messages are loaded while two screens of them are still to come. */
const isNearOldest = ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) =>
  contentOffset.y > 0 && contentOffset.y + 3 * layoutMeasurement.height > contentSize.height

interface ChatScreen {
  /** Empties the composer: the chat begins anew. What is sent from it, it forgets itself. */
  onClearState: () => void
  /** The thread's first message; without one the screen shows the main chat. */
  threadHeaderMessage?: ChatMessage
  /** The thread has been opened by its first message, which is yet to be acted on. */
  isReplying?: boolean
  /** The thread belongs to the global chat. */
  isGlobal?: boolean
  /** Shows until the thread has a summary. */
  labelHeader?: string
}

/**
 * One screen of the chat: the main chat with its two tabs, or a thread. Every message of the main chat has
 * a thread of its own, in which the assistant acts and answers.
 */
export function useChatModule({
  onClearState,
  threadHeaderMessage: head,
  isReplying = false,
  isGlobal = false,
  labelHeader = '',
}: ChatScreen) {
  useChatTracker()
  const user = useAppSelector(getUserInfo)
  const selectedAccountProfile = useAppSelector(getSelectedAccountProfile)
  const chatModalStatus = useAppSelector(getChatModalStatus)
  const isDisableChatInput = useAppSelector(getIsDisableChatInput)
  const isNavigateFromChat = useAppSelector(getNavigateFromChat)
  const storedSummary = useAppSelector(getThreadSummary)
  const { global, profile } = useAppSelector(getUnreadCountByProfile)

  const isThread = head !== undefined
  const threadId = head && threadIdOf(head, isGlobal)
  const isOpen = chatModalStatus !== CHAT_MODAL_STATUS.CLOSE
  const isShown = isOpen || isNavigateFromChat

  const { isSeen, focusMessageId, goToThread } = useOpenThread({ threadId, isGlobal, isOpen })
  const { isGlobalChat, hasViewedGlobalChat, hasViewedProfileChat, showTab, resetTabs } = useTabs(
    isSeen && !isThread,
  )
  const { thread, profileChat, globalChat, onSendMessage, takeBack, isLoading } = useChatLists({
    head,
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
  const { clearOffset, showNewest, ...scrolling } = useListScrolling({
    newestId: (isGlobalChat ? commonMessages : messages)[0]?._id,
    isGlobalChat,
    chatModalStatus,
    minInputToolbarHeight,
  })
  // A thread that was written in has come down to the newest one.
  useOnChange(focusMessageId, () => {
    if (focusMessageId && messages[0]?._id === focusMessageId) showNewest()
  })

  const sending = useSending({
    head,
    threadId,
    isGlobal,
    isReplying,
    isGlobalChat,
    setTyping,
    onSendMessage,
    goToThread,
    messages,
    onSent: showNewest,
  })

  const cardChanges = useCardChanges(threadId ?? '', onSendMessage)

  const marks = useReadMarks()
  useReadThread({ threadId, isGlobal, isOpen, head, messages })

  useChatVisit({
    isThread,
    isOpen,
    isShown,
    isGlobalChat,
    onClose() {
      if (isThread) return
      if (hasViewedGlobalChat) marks.markGlobalChatRead(isGlobalChat)
      if (hasViewedProfileChat) marks.markProfileChatRead()
      resetTabs()
    },
    onClear() {
      thread.clear()
      profileChat.clearMessages()
      globalChat.clearMessages()
      showNewest()
      onClearState()
    },
  })

  const threadCount = (isThread && messages.at(-1)?.newThreadMessageCount) || 0
  const mainCount = isGlobalChat ? global : profile

  return {
    currentUser: getCurrentUser(user),
    messages,
    commonMessages,
    indexOfProfile: getIndexUnreadMessage(messages, isThread),
    indexOfGlobal: getIndexUnreadMessage(commonMessages),
    selectedAccountProfile,
    chatModalStatus,
    isSeen,
    isGlobalChat,
    isTyping,
    isLoadMore: profileChat.isLoadMore,
    isLoading,
    isDisableChatInput,
    /** Tells the main chat from a thread; every list is drawn with the newest message at the bottom. */
    inverted: !isThread,
    suggestActions:
      selectedAccountProfile?.profileType === 'GROUP'
        ? SUGGEST_GROUP_QUICK_ACTIONS
        : SUGGEST_QUICK_ACTIONS,
    threadSummary: (storedSummary || labelHeader).replace(/<\/?b>/g, ''),
    unreadCount: { global, profile, thread: threadCount },
    numberMessage: isThread ? threadCount : mainCount,
    focusMessageId,

    setTyping,
    setMessages: (list: ChatMessage[]) => profileChat.changeMessages(() => list),
    ...sending,
    onSendMessage,
    takeBack,
    ...cardChanges,
    handleCloseChatScreen,

    handleSwitchGlobalChat(isWanted: boolean) {
      clearOffset()
      if (isWanted !== isGlobalChat) showTab(isWanted)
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
