/*
 * Connects the list's scroll events with the measuring of new messages: onScroll records whether
 * the user is near the bottom, and a change of newestId reads that record to decide whether to
 * scroll.
 */
import { useRef } from 'react'
import { useOnChange } from '@/core/utils/useOnChange'
import type { ScrollEvent } from './MessageList'
import { MESSAGE } from './messageSizes'
import { type ChatListHandle, useHandleScrollableMessages } from './useHandleScrollableMessages'

interface ListState {
  newestId?: string
  isGlobalChat: boolean
  chatModalStatus: number
  minInputToolbarHeight: number
}

/** Scrolls to new messages if the user is at the bottom of the list. Otherwise, keeps the position. */
export function useScrollToNewMessages({ newestId, ...list }: ListState) {
  const chatListRef = useRef<ChatListHandle>(null)
  const isAtBottom = useRef(true)
  // The three functions taken out here are called or wrapped below; the remaining values are
  // passed on to the caller unchanged.
  const { updateOffSetMeasure, setIsVisibleBottomToast, onScroll, ...notices } =
    useHandleScrollableMessages({ chatListRef, ...list })

  function scrollToNewest() {
    isAtBottom.current = true
    updateOffSetMeasure()
  }

  useOnChange(newestId, () => {
    // Skipping this call also keeps the divider's earlier measurement, because updateOffSetMeasure
    // would reset it.
    if (isAtBottom.current) scrollToNewest()
  })

  return {
    ...notices,
    chatListRef,
    scrollToNewest,

    onScroll(event: ScrollEvent) {
      isAtBottom.current = event.nativeEvent.contentOffset.y < MESSAGE.LAST_MESSAGE_SPACING
      onScroll(event)
    },

    onScrollEndDrag({ nativeEvent }: ScrollEvent) {
      // Offset 0 is the newest message, and a list that bounces can report less than 0.
      if (nativeEvent.contentOffset.y <= 0) setIsVisibleBottomToast(false)
    },
  }
}
