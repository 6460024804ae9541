import { useRef, useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/** The main chats lie side by side: the global one first, then the profile's. */
export interface ChatTabsHandle {
  scrollToIndex: (page: { index: number; animated: boolean }) => void
}

/** Which of the main chats is seen. The sheet opens with the profile's. */
export function useTabs() {
  const [isGlobalChat, setIsGlobalChat] = useState(false)
  const [hasViewedGlobalChat, setHasViewedGlobalChat] = useState(false)
  const flatListRef = useRef<ChatTabsHandle>(null)
  const showsVerticalScrollIndicatorRef = useRef(false)

  return {
    isGlobalChat,
    hasViewedGlobalChat,
    flatListRef,
    showsVerticalScrollIndicatorRef,

    showTab(isGlobal: boolean) {
      setIsGlobalChat(isGlobal)
      if (isGlobal) setHasViewedGlobalChat(true)
      flatListRef.current?.scrollToIndex({ index: isGlobal ? 0 : 1, animated: true })
    },

    resetTabs() {
      setIsGlobalChat(false)
      setHasViewedGlobalChat(false)
      flatListRef.current?.scrollToIndex({ index: 1, animated: false })
    },

    /** Between the tabs the indicator of the profile's list would be seen. */
    onScrollTabView({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      showsVerticalScrollIndicatorRef.current = nativeEvent.contentOffset.x <= 0
    },
  }
}
