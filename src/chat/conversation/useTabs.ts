import { useState } from 'react'

/**
 * Which of the main chats is seen, which lie side by side. The sheet opens with the profile's, unless a
 * thread still lies above both.
 */
export function useTabs(isSeen: boolean) {
  const [isGlobalChat, setIsGlobalChat] = useState(false)
  const [hasViewedGlobalChat, setHasViewedGlobalChat] = useState(false)
  const [hasViewedProfileChat, setHasViewedProfileChat] = useState(false)
  if (isSeen && !isGlobalChat && !hasViewedProfileChat) setHasViewedProfileChat(true)

  return {
    isGlobalChat,
    hasViewedGlobalChat,
    hasViewedProfileChat,

    showTab(isGlobal: boolean) {
      setIsGlobalChat(isGlobal)
      if (isGlobal) setHasViewedGlobalChat(true)
    },

    resetTabs() {
      setIsGlobalChat(false)
      setHasViewedGlobalChat(false)
      setHasViewedProfileChat(false)
    },
  }
}
