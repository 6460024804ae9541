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

/** The list of messages: offset 0 is the newest message, at the bottom, and larger ones lie further back. */
export interface ChatListHandle {
  scrollToBottom: () => void
  scrollToOffset: (offset: number) => void
}

interface ChatList {
  chatListRef: RefObject<ChatListHandle | null>
  isGlobalChat: boolean
  chatModalStatus: number
  /** The height of the composer. */
  minInputToolbarHeight: number
}

const NOWHERE = { profile: 0, global: 0 }

/** Until a new list has come to rest. */
const SETTLING_TIME = 1000

/**
 * Two notices tell where the divider of new messages lies when it is out of sight, and lead there. Its
 * place is measured once, until the list begins anew.
 */
export function useHandleScrollableMessages({
  chatListRef,
  isGlobalChat,
  chatModalStatus,
  minInputToolbarHeight,
}: ChatList) {
  const { bottom: safeArea } = useSafeAreaInsets()
  const [isVisibleTopToast, setIsVisibleTopToast] = useState(false)
  const [isVisibleBottomToast, setIsVisibleBottomToast] = useState(false)
  const measureRef = useRef<HostInstance>(null)
  /**
   * Where in the window the divider is while the newest message is seen; 0 is not measured yet. The two
   * chats lie side by side.
   */
  const offsets = useRef(NOWHERE)
  const scrolled = useRef(NOWHERE)
  const listHeight = useRef(0)
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined)
  const chat = isGlobalChat ? 'global' : 'profile'

  const settle = (then: () => void) => {
    clearTimeout(settling.current)
    settling.current = setTimeout(then, SETTLING_TIME)
  }
  useEffect(() => () => clearTimeout(settling.current), [])

  const clearOffset = (isReset = false) => {
    clearTimeout(settling.current)
    setIsVisibleTopToast(false)
    setIsVisibleBottomToast(false)
    if (isReset) offsets.current = NOWHERE
  }

  const measure = (tell?: (y: number) => void) =>
    measureRef.current?.measureInWindow((_, y) => {
      offsets.current = { ...offsets.current, [chat]: y - scrolled.current[chat] }
      tell?.(y)
    })

  const getOffSetMeasure = () => {
    measure()
    // The sheet may be on its way in just now.
    settle(() =>
      measure((y) => {
        if (y < 0) setIsVisibleTopToast(true)
        if (y > listHeight.current) setIsVisibleBottomToast(true)
      }),
    )
  }

  const onClose = useEffectEvent(() => clearOffset(true))
  useEffect(() => {
    if (chatModalStatus === CHAT_MODAL_STATUS.CLOSE) onClose()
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
      scrolled.current = { ...scrolled.current, [chat]: contentOffset.y }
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

    /** The divider comes to rest in the upper half. */
    scrollToOffset: () =>
      chatListRef.current?.scrollToOffset(listHeight.current / 2.5 - offsets.current[chat]),

    /** After the list has begun anew. */
    updateOffSetMeasure: () => {
      chatListRef.current?.scrollToBottom()
      clearOffset(true)
      settle(getOffSetMeasure)
    },
  }
}
