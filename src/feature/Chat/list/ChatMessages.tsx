/*
 * Merges failed messages from the outbox with the loaded ones and hands the result, newest first,
 * to MessageList. For each message it works out the flags that MessageMemo needs, such as the time
 * label, the new-message divider, failures and focus. The main chat mounts two of these lists at
 * once, so whatever belongs to the visible one, such as the scroll handle, the loading signs and
 * the typing indicator, is gated by isActive.
 */
import { type RefObject, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getThreadId } from '@/chat/sync/getThreadId'
import { getDifferenceMessages } from '@/chat/sync/messageLists'
import { Lottie } from '@/components/Lottie/Lottie'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { SCALEWIDTH, SPACING } from '@/core/constants'
import { useAppSelector } from '@/core/store/hooks'
import { getChatModalStatus } from '@/core/store/selectors/chat'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'
import type { ChatMessage } from '@/core/types/chat'
import { EmptyChat } from './EmptyChat'
import { MessageList, type ScrollEvent } from './MessageList'
import { MessageMemo } from './MessageMemo'
import { hasTimeLabel, isPaymentCard } from './messageRules'
import { MESSAGE } from './messageSizes'
import { ScrollToBottomButton } from './ScrollToBottomButton'
import type { SharedMessageProps } from './SharedMessageProps'
import { TypingIndicator } from './TypingIndicator'
import { useFailedMessages, useThreadsWithFailedReplies } from './useFailedMessages'
import type { ChatListHandle } from './useHandleScrollableMessages'

interface ChatMessagesProps {
  sharedProps: SharedMessageProps
  isGlobal?: boolean
  /** Whether the list is visible. The main chat has two lists side by side. */
  isActive?: boolean
  /** The loaded messages, newest first. */
  loaded: ChatMessage[]
  /**
   * Goes only to the message at unreadIndex; the others get 0.
   */
  unread: number
  /** The index of the oldest new message. */
  unreadIndex: number
  /** Whether the first page is loading. */
  isLoading: boolean
  /** Whether an older page is loading. */
  isLoadMore: boolean
  isTyping: boolean
  /** The id of the message whose thread the user has just left. */
  focusMessageId: string
  /**
   * Only the active list attaches to it, as two lists sharing one ref would overwrite each other's
   * handle.
   */
  chatListRef: RefObject<ChatListHandle | null>
  onScroll: (event: ScrollEvent) => void
  onScrollEndDrag: (event: ScrollEvent) => void
}

/** Renders a list of messages, with its loading states and a button that scrolls to the bottom. */
export function ChatMessages({
  sharedProps,
  isGlobal = false,
  isActive = true,
  loaded,
  unread,
  unreadIndex,
  isTyping,
  focusMessageId,
  chatListRef,
  ...list
}: ChatMessagesProps) {
  const isOpen = useAppSelector(getChatModalStatus) !== CHAT_MODAL_STATUS.CLOSE
  // Within a thread, the chat that the thread belongs to decides which failures are fetched, not
  // the isGlobal prop.
  const failedMessages = useFailedMessages({
    threadId: sharedProps.threadId,
    isGlobal: sharedProps.isThread ? sharedProps.isGlobalThread : isGlobal,
  })
  const threadsWithFailedReplies = useThreadsWithFailedReplies()
  // After a restart, only the outbox contains the failed messages, so add them here.
  const messages = [...getDifferenceMessages(failedMessages, loaded), ...loaded]
  // The list runs from newest to oldest, so the first match is the latest payment.
  const latestPayment = messages.find(isPaymentCard)
  // An inactive list never counts as loading, so it shows no placeholders.
  const isLoading = isActive && list.isLoading
  // Looked up in loaded, not in messages: two failed messages put in front would shift each index
  // by two. An index out of range gives undefined, which matches no message.
  const firstUnread = loaded[unreadIndex]

  const [isScrolledUp, setIsScrolledUp] = useState(false)

  // A list 800 high shows the button once the offset passes 400. The event is then passed on, so
  // the parent's own scroll handling keeps working.
  const handleScroll = (event: ScrollEvent) => {
    const { contentOffset, layoutMeasurement } = event.nativeEvent
    setIsScrolledUp(contentOffset.y > layoutMeasurement.height / 2)
    list.onScroll(event)
  }

  // While the chat is closed or its first page is loading, an empty list still renders
  // MessageList, so the empty state does not flash up before messages arrive.
  if (!messages.length && isOpen && !isLoading) return <EmptyChat isGlobal={isGlobal} />

  // As the list is newest first, messages[index + 1] is the next older message, and undefined for
  // the oldest one. An index above 0 marks a message as old.
  return (
    <>
      <MessageList
        ref={isActive ? chatListRef : undefined}
        messages={messages}
        renderMessage={(message, index) => (
          <MessageMemo
            key={message._id}
            message={message}
            hasTimeLabel={hasTimeLabel(message, messages[index + 1])}
            newMessages={isActive && message === firstUnread ? unread : 0}
            isOldMessage={index > 0}
            isLatestPayment={message === latestPayment}
            hasFailed={failedMessages.some(({ _id }) => _id === message._id)}
            hasFailedReply={
              !sharedProps.isThread && threadsWithFailedReplies.has(getThreadId(message, isGlobal))
            }
            isFocus={!sharedProps.isThread && getThreadId(message, isGlobal) === focusMessageId}
            sharedProps={sharedProps}
          />
        )}
        top={
          <View style={styles.oldest}>
            {isActive && list.isLoadMore && <Lottie speed={2} size={SCALEWIDTH(10)} />}
            {isLoading && PLACEHOLDERS.map((index) => <Skeleton.Messages key={index} />)}
          </View>
        }
        bottom={
          <>
            {isActive && isTyping && <TypingIndicator />}
            <View style={styles.newest} />
          </>
        }
        onScroll={handleScroll}
        onScrollEndDrag={list.onScrollEndDrag}
      />
      {isActive && isScrolledUp && (
        <ScrollToBottomButton
          isAtEdge={isGlobal}
          onPress={() => chatListRef.current?.scrollToBottom()}
        />
      )}
    </>
  )
}

/**
 * Five skeletons stand in for the first page; the numbers serve only as keys.
 */
const PLACEHOLDERS = [0, 1, 2, 3, 4]

const styles = StyleSheet.create({
  oldest: { paddingTop: SPACING.SPACING_16 },
  newest: { height: MESSAGE.LAST_MESSAGE_SPACING },
})
