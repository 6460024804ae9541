import { type RefObject, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getDifferenceMessages } from '@/chat/sync/messageLists'
import { threadIdOf } from '@/chat/sync/threadIdOf'
import { Lottie } from '@/components/Lottie/Lottie'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { SCALEWIDTH, SPACING } from '@/core/constants'
import { useAppSelector } from '@/core/store/hooks'
import { getChatModalStatus } from '@/core/store/selectors/chat'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'
import type { ChatMessage } from '@/core/types/chat'
import type { ChatPlace } from './ChatPlace'
import { EmptyChat } from './EmptyChat'
import { MessageList, type ScrollEvent } from './MessageList'
import { MessageMemo } from './MessageMemo'
import { hasTimeLabel, tellsOfPayment } from './messageRules'
import { MESSAGE } from './messageSizes'
import { ScrollToBottom } from './ScrollToBottom'
import { TypingIndicator } from './TypingIndicator'
import type { ChatListHandle } from './useHandleScrollableMessages'
import { useUnsentMessages, useUnsentReplies } from './useUnsentMessages'

interface MessagesProps {
  place: ChatPlace
  /** The global chat, and not the profile's or a thread. */
  isGlobal?: boolean
  /** Of the two main chats, which lie side by side, one is seen. */
  isActive?: boolean
  /** As far as they are there, newest first. */
  loaded: ChatMessage[]
  /** How many are new, and the place of the oldest of them. */
  unread: number
  unreadIndex: number
  /** The first page is on its way, or an older one. */
  isLoading: boolean
  isLoadMore: boolean
  isTyping: boolean
  /** The user has just left the thread of this message. */
  focusMessageId: string
  chatListRef: RefObject<ChatListHandle | null>
  onScroll: (event: ScrollEvent) => void
  onScrollEndDrag: (event: ScrollEvent) => void
}

/** One of the chat's lists, with all that is seen in it. */
export function Messages({
  place,
  isGlobal = false,
  isActive = true,
  loaded,
  unread,
  unreadIndex,
  isTyping,
  focusMessageId,
  chatListRef,
  ...list
}: MessagesProps) {
  const isOpen = useAppSelector(getChatModalStatus) !== CHAT_MODAL_STATUS.CLOSE
  const unsent = useUnsentMessages({
    threadId: place.threadId,
    isGlobal: place.isThread ? place.isGlobalThread : isGlobal,
  })
  const unsentReplies = useUnsentReplies()
  // After a restart they are nowhere else.
  const messages = [...getDifferenceMessages(unsent, loaded), ...loaded]
  const latestPayment = messages.find(tellsOfPayment)
  const isLoading = isActive && list.isLoading
  const firstUnread = loaded[unreadIndex]

  const [isAway, setIsAway] = useState(false)

  const follow = (event: ScrollEvent) => {
    const { contentOffset, layoutMeasurement } = event.nativeEvent
    setIsAway(contentOffset.y > layoutMeasurement.height / 2)
    list.onScroll(event)
  }

  if (!messages.length && isOpen && !isLoading) return <EmptyChat isGlobal={isGlobal} />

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
            isUnsent={unsent.some(({ _id }) => _id === message._id)}
            hasUnsentReply={!place.isThread && unsentReplies.has(threadIdOf(message, isGlobal))}
            isFocus={!place.isThread && threadIdOf(message, isGlobal) === focusMessageId}
            place={place}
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
        onScroll={follow}
        onScrollEndDrag={list.onScrollEndDrag}
      />
      {isActive && isAway && (
        <ScrollToBottom isAtEdge={isGlobal} onPress={() => chatListRef.current?.scrollToBottom()} />
      )}
    </>
  )
}

const PLACEHOLDERS = [0, 1, 2, 3, 4]

const styles = StyleSheet.create({
  oldest: { paddingTop: SPACING.SPACING_16 },
  newest: { height: MESSAGE.LAST_MESSAGE_SPACING },
})
