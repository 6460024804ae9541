import { useEffect, useEffectEvent, useState } from 'react'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { disableChatInput } from '@/core/store/slices/chat'

/**
 * Manages the two tabs of the main chat: the profile's chat and the global chat. The chat opens
 * with the profile's tab.
 */
export function useChatTabs(isVisible: boolean) {
  const dispatch = useAppDispatch()
  const [isGlobalChat, setIsGlobalChat] = useState(false)
  const [hasViewedGlobalChat, setHasViewedGlobalChat] = useState(false)
  const profileId = useAppSelector(getSelectedAccountProfileId)
  /** The profile whose chat the user saw last. The user may have selected another profile since. */
  const [viewedProfileId, setViewedProfileId] = useState<typeof profileId>()
  if (isVisible && !isGlobalChat && viewedProfileId !== profileId) setViewedProfileId(profileId)

  // A card locks the composer only in its own thread, so update the lock when the main chat becomes
  // visible. Users cannot write in the global chat.
  const updateLock = useEffectEvent(() => dispatch(disableChatInput(isGlobalChat)))
  useEffect(() => {
    if (isVisible) updateLock()
  }, [isVisible])

  return {
    isGlobalChat,
    hasViewedGlobalChat,
    hasViewedProfileChat: viewedProfileId === profileId,

    showTab(isGlobal: boolean) {
      setIsGlobalChat(isGlobal)
      if (isGlobal) setHasViewedGlobalChat(true)
    },

    resetTabs() {
      setIsGlobalChat(false)
      setHasViewedGlobalChat(false)
      setViewedProfileId(undefined)
    },
  }
}
