import { ChatProviderService } from '@/components/overlays/references'
import { DeviceScale } from '@/core/constants'
import { goBack } from '@/core/navigation/navigationRef'
import { useBackPress } from '@/core/platform/useBackPress'
import { useAppSelector } from '@/core/store/hooks'
import { getNavigateFromChat } from '@/core/store/selectors/chat'

/** In milliseconds. Shows the previous tab before the chat covers it. */
const CHAT_DELAY = 500

/**
 * Makes the back button return to the chat if a chat card has opened the tab. Tablets show the chat
 * next to the tab.
 */
export function useReturnToChat(isChat = false) {
  const hasComeFromChat = useAppSelector(getNavigateFromChat)

  useBackPress(isChat && hasComeFromChat && !DeviceScale.isTablet(), () => {
    goBack()
    setTimeout(ChatProviderService.show, CHAT_DELAY)
  })
}
