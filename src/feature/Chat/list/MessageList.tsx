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
  /** Stands above the oldest message. */
  top?: ReactElement
  /** Stands below the newest message. */
  bottom?: ReactElement
  /** Offset 0 is the bottom of the list, and larger ones lie further back. */
  onScroll: (event: ScrollEvent) => void
  onScrollEndDrag: (event: ScrollEvent) => void
}

/** Messages from the oldest to the newest, seen from the bottom. What comes at either end moves nothing. */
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
      maintainVisibleContentPosition={KEEPS_PLACE}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      {...scrolling}
      contentContainerStyle={styles.content}
    />
  )
}

/** Who is at the bottom stays there, and sees what comes. */
const KEEPS_PLACE = { minIndexForVisible: 1, autoscrollToTopThreshold: 40 }

const styles = StyleSheet.create({
  // The list stands on its head: a short one begins at the top.
  content: { flexGrow: 1, justifyContent: 'flex-end' },
})
