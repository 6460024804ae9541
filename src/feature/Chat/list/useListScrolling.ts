/*
 * Wraps the handling of the new-message buttons and remembers whether the user is near the bottom,
 * so that a new newestId scrolls the list only then.
 */
import { useRef } from 'react'
import { useOnChange } from '@/core/utils/useOnChange'
import type { ScrollEvent } from './MessageList'
import { MESSAGE } from './messageSizes'
import { type ChatListHandle, useHandleScrollableMessages } from './useHandleScrollableMessages'

interface ShownList {
  newestId?: string
  isGlobalChat: boolean
  chatModalStatus: number
  minInputToolbarHeight: number
}

/** Follows what comes at the bottom; whoever reads further up keeps the place. */
export function useListScrolling({ newestId, ...list }: ShownList) {
  const chatListRef = useRef<ChatListHandle>(null)
  // A ref, because it changes while scrolling and nothing rendered depends on it. A new list
  // starts at the bottom.
  const isAtNewest = useRef(true)
  const { updateOffSetMeasure, setIsVisibleBottomToast, onScroll, ...notices } =
    useHandleScrollableMessages({ chatListRef, ...list })

  function showNewest() {
    // Set at once, so that messages arriving before the next scroll event are followed too.
    isAtNewest.current = true
    updateOffSetMeasure()
  }

  useOnChange(newestId, () => {
    if (isAtNewest.current) showNewest()
  })

  return {
    ...notices,
    chatListRef,
    showNewest,

    onScroll(event: ScrollEvent) {
      // On a phone the limit is 100: an offset of 99 still follows new messages, 100 does not.
      isAtNewest.current = event.nativeEvent.contentOffset.y < MESSAGE.LAST_MESSAGE_SPACING
      onScroll(event)
    },

    onScrollEndDrag({ nativeEvent }: ScrollEvent) {
      if (nativeEvent.contentOffset.y <= 0) setIsVisibleBottomToast(false)
    },
  }
}
