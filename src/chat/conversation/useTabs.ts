import { useState } from 'react'

/** Which of the main chats is seen, which lie side by side. The sheet opens with the profile's. */
export function useTabs() {
  const [isGlobalChat, setIsGlobalChat] = useState(false)
  const [hasViewedGlobalChat, setHasViewedGlobalChat] = useState(false)

  return {
    isGlobalChat,
    hasViewedGlobalChat,

    showTab(isGlobal: boolean) {
      setIsGlobalChat(isGlobal)
      if (isGlobal) setHasViewedGlobalChat(true)
    },

    resetTabs() {
      setIsGlobalChat(false)
      setHasViewedGlobalChat(false)
    },
  }
}
