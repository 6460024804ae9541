import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react'
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
} from 'react-native'
import type { ChatMessage } from '@/core/types/chat'
import type { ChatListHandle } from './useHandleScrollableMessages'

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>

export interface MessageListProps {
  ref?: Ref<ChatListHandle>
  /** Newest first. */
  messages: ChatMessage[]
  renderMessage: (message: ChatMessage, index: number) => ReactElement
  /** Rendered above the oldest message. */
  top?: ReactElement
  /** Rendered below the newest message. */
  bottom?: ReactElement
  /** The offset is 0 at the bottom of the list, and increases towards older messages. */
  onScroll: (event: ScrollEvent) => void
  onScrollEndDrag: (event: ScrollEvent) => void
}

/**
 * Renders messages with the newest one at the bottom, where the list starts. Adding messages at
 * either end does not move the visible ones.
 */
export function MessageList({
  ref,
  messages,
  renderMessage,
  top,
  bottom,
  ...scrolling
}: MessageListProps) {
  const list = useRef<FlatList<ChatMessage>>(null)

  useImperativeHandle(
    ref,
    () => ({
      scrollToBottom: () => list.current?.scrollToOffset({ offset: 0 }),
      scrollToNewest() {
        setTimeout(() => {
          // The list may be empty by now, because closing the chat clears the messages.
          if (!list.current?.props.data?.length) return
          list.current.scrollToIndex({ index: 0, viewPosition: 1 })
        }, LAYOUT_DELAY)
      },
      scrollToOffset: (offset) => list.current?.scrollToOffset({ offset }),
    }),
    [],
  )

  return (
    <FlatList
      ref={list}
      inverted
      data={messages}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item, index }) => renderMessage(item, index)}
      ListHeaderComponent={bottom}
      ListFooterComponent={top}
      maintainVisibleContentPosition={KEEP_POSITION}
      // A list that has not been measured yet is already at the bottom.
      onScrollToIndexFailed={() => {}}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      {...scrolling}
      contentContainerStyle={styles.content}
    />
  )
}

/** The delay after which a new message has been laid out, in milliseconds. */
const LAYOUT_DELAY = 100

/** If the user is at the bottom, scroll to new messages. Otherwise, keep the position. */
const KEEP_POSITION = { minIndexForVisible: 1, autoscrollToTopThreshold: 40 }

const styles = StyleSheet.create({
  // The list is inverted, so `flex-end` aligns a short list to the top.
  content: { flexGrow: 1, justifyContent: 'flex-end' },
})
