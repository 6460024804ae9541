import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getDifferenceMessages } from '@/chat/sync/messageLists'
import { threadIdOf } from '@/chat/sync/threadIdOf'
import { Lottie } from '@/components/Lottie/Lottie'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { SCALEWIDTH, SPACING } from '@/core/constants'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'
import type { useChatModule } from '@/feature/Chat/useChatModule'
import type { ChatPlace } from './ChatPlace'
import { EmptyChat } from './EmptyChat'
import { MessageList, type ScrollEvent } from './MessageList'
import { MessageMemo } from './MessageMemo'
import { hasTimeLabel, tellsOfPayment } from './messageRules'
import { MESSAGE } from './messageSizes'
import { ScrollToBottom } from './ScrollToBottom'
import { TypingIndicator } from './TypingIndicator'
import { useUnsentMessages, useUnsentReplies } from './useUnsentMessages'

interface MessagesProps {
  chat: ReturnType<typeof useChatModule>
  place: ChatPlace
  /** The global chat, and not the profile's or a thread. */
  isGlobal?: boolean
}

/** One of the chat's lists, with all that is seen in it. */
export function Messages({ chat, place, isGlobal = false }: MessagesProps) {
  const { chatModalStatus, focusMessageId, isTyping, unreadCount } = chat
  const unsent = useUnsentMessages({
    threadId: place.threadId,
    isGlobal: place.isThread ? place.isGlobalThread : isGlobal,
  })
  const unsentReplies = useUnsentReplies()
  const loaded = isGlobal ? chat.commonMessages : chat.messages
  // After a restart they are nowhere else.
  const messages = [...getDifferenceMessages(unsent, loaded), ...loaded]
  const latestPayment = messages.find(tellsOfPayment)
  const isActive = place.isThread || isGlobal === chat.isGlobalChat
  const isLoading = isActive && chat.isLoading
  const isOpen = chatModalStatus !== CHAT_MODAL_STATUS.CLOSE
  const unread = place.isThread ? unreadCount.thread : unreadCount[isGlobal ? 'global' : 'profile']
  const firstUnread = loaded[isGlobal ? chat.indexOfGlobal : chat.indexOfProfile]

  const [isAway, setIsAway] = useState(false)

  const follow = (event: ScrollEvent) => {
    const { contentOffset, layoutMeasurement } = event.nativeEvent
    setIsAway(contentOffset.y > layoutMeasurement.height / 2)
    chat.onScroll(event)
  }

  if (!messages.length && isOpen && !isLoading) return <EmptyChat isGlobal={isGlobal} />

  return (
    <>
      <MessageList
        ref={isActive ? chat.chatListRef : undefined}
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
            {isActive && chat.isLoadMore && <Lottie speed={2} size={SCALEWIDTH(10)} />}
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
        onScrollEndDrag={chat.onScrollEndDrag}
      />
      {isActive && isAway && (
        <ScrollToBottom
          isAtEdge={isGlobal}
          onPress={() => chat.chatListRef.current?.scrollToBottom()}
        />
      )}
    </>
  )
}

const PLACEHOLDERS = [0, 1, 2, 3, 4]

const styles = StyleSheet.create({
  oldest: { paddingTop: SPACING.SPACING_16 },
  newest: { height: MESSAGE.LAST_MESSAGE_SPACING },
})
