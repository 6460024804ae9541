import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react'
import type {
  HostInstance,
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
} from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'
import { MESSAGE } from './messageSizes'

/**
 * Scrolls the list of messages. The offset is 0 at the newest message, at the bottom, and increases
 * towards older ones.
 */
export interface ChatListHandle {
  scrollToBottom: () => void
  /** Scrolls to the newest message. If the message is taller than the list, shows its beginning. */
  scrollToNewest: () => void
  scrollToOffset: (offset: number) => void
}

interface ScrollOptions {
  chatListRef: RefObject<ChatListHandle | null>
  isGlobalChat: boolean
  chatModalStatus: number
  /** The height of the composer. */
  minInputToolbarHeight: number
}

const NO_OFFSETS = { profile: 0, global: 0 }

/** How long to wait until the layout of a new list is stable, in milliseconds. */
const LAYOUT_DELAY = 1000

/**
 * Manages two buttons that scroll to new messages: one for messages above the visible area, and one
 * for messages below it. New messages begin at a divider, whose position is measured once for each
 * list.
 */
export function useHandleScrollableMessages({
  chatListRef,
  isGlobalChat,
  chatModalStatus,
  minInputToolbarHeight,
}: ScrollOptions) {
  const { bottom: safeArea } = useSafeAreaInsets()
  const [isVisibleTopToast, setIsVisibleTopToast] = useState(false)
  const [isVisibleBottomToast, setIsVisibleBottomToast] = useState(false)
  const measureRef = useRef<HostInstance>(null)
  /**
   * For each chat, the divider's position in the window while the list is scrolled to the bottom. 0
   * until it has been measured.
   */
  const offsets = useRef(NO_OFFSETS)
  const scrollOffsets = useRef(NO_OFFSETS)
  const listHeight = useRef(0)
  const layoutTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const chat = isGlobalChat ? 'global' : 'profile'

  const runAfterLayout = (callback: () => void) => {
    clearTimeout(layoutTimer.current)
    layoutTimer.current = setTimeout(callback, LAYOUT_DELAY)
  }
  useEffect(() => () => clearTimeout(layoutTimer.current), [])

  const clearOffset = (isReset = false) => {
    clearTimeout(layoutTimer.current)
    setIsVisibleTopToast(false)
    setIsVisibleBottomToast(false)
    if (isReset) offsets.current = NO_OFFSETS
  }

  const measure = (onMeasured?: (y: number) => void) =>
    measureRef.current?.measureInWindow((_, y) => {
      offsets.current = { ...offsets.current, [chat]: y - scrollOffsets.current[chat] }
      onMeasured?.(y)
    })

  const getOffSetMeasure = () => {
    measure()
    // The chat may still be sliding in, so measure again later.
    runAfterLayout(() =>
      measure((y) => {
        if (y < 0) setIsVisibleTopToast(true)
        if (y > listHeight.current) setIsVisibleBottomToast(true)
      }),
    )
  }

  const handleClose = useEffectEvent(() => clearOffset(true))
  useEffect(() => {
    if (chatModalStatus === CHAT_MODAL_STATUS.CLOSE) handleClose()
  }, [chatModalStatus])

  return {
    measureRef,
    isVisibleTopToast,
    isVisibleBottomToast,
    setIsVisibleBottomToast,
    clearOffset,
    getOffSetMeasure,

    getLayoutScreenHeight: ({ nativeEvent }: LayoutChangeEvent) => {
      listHeight.current = nativeEvent.layout.height - safeArea
    },

    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentOffset, layoutMeasurement } = nativeEvent
      scrollOffsets.current = { ...scrollOffsets.current, [chat]: contentOffset.y }
      const divider = offsets.current[chat]
      const margin = MESSAGE.LAST_MESSAGE_SPACING
      const isAbove = divider <= 0
      setIsVisibleBottomToast(
        contentOffset.y > layoutMeasurement.height - divider + (isAbove ? margin : 0),
      )
      if (divider === 0) return
      const composer = isGlobalChat ? minInputToolbarHeight : 0
      setIsVisibleTopToast(contentOffset.y < margin - divider - composer)
    },

    /** Scrolls the divider to the upper half of the screen. */
    scrollToOffset: () =>
      chatListRef.current?.scrollToOffset(listHeight.current / 2.5 - offsets.current[chat]),

    /**
     * Scrolls to the newest message and measures the divider again. Call this when the list has been reset
     * or has new messages.
     */
    updateOffSetMeasure: () => {
      chatListRef.current?.scrollToNewest()
      clearOffset(true)
      runAfterLayout(getOffSetMeasure)
    },
  }
}
