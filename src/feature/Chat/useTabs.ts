import { useEffect, useEffectEvent, useState } from 'react'
import { useAppDispatch } from '@/core/store/hooks'
import { disableChatInput } from '@/core/store/slices/chat'

/**
 * Which of the main chats is seen, which lie side by side. The sheet opens with the profile's, unless a
 * thread still lies above both.
 */
export function useTabs(isSeen: boolean) {
  const dispatch = useAppDispatch()
  const [isGlobalChat, setIsGlobalChat] = useState(false)
  const [hasViewedGlobalChat, setHasViewedGlobalChat] = useState(false)
  const [hasViewedProfileChat, setHasViewedProfileChat] = useState(false)
  if (isSeen && !isGlobalChat && !hasViewedProfileChat) setHasViewedProfileChat(true)

  // A card that holds the composer locked holds it in its own thread. Nobody writes into the global chat.
  const arrive = useEffectEvent(() => dispatch(disableChatInput(isGlobalChat)))
  useEffect(() => {
    if (isSeen) arrive()
  }, [isSeen])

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
