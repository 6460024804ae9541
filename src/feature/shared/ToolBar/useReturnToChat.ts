import { ChatProviderService } from '@/components/overlays/references'
import { DeviceScale } from '@/core/constants'
import { goBack } from '@/core/navigation/navigationRef'
import { useBackPress } from '@/core/platform/useBackPress'
import { useAppSelector } from '@/core/store/hooks'
import { getNavigateFromChat } from '@/core/store/selectors/chat'

/** In milliseconds. The previous screen is visible for this time before the chat covers it. */
const CHAT_DELAY = 500

/**
 * If the user has opened this screen from a chat card, the back button opens the chat again.
 * Tablets do not need this, because the chat stays visible next to the screen.
 */
export function useReturnToChat(isOpenedFromChat = false) {
  const hasComeFromChat = useAppSelector(getNavigateFromChat)

  useBackPress(isOpenedFromChat && hasComeFromChat && !DeviceScale.isTablet(), () => {
    goBack()
    setTimeout(ChatProviderService.show, CHAT_DELAY)
  })
}
