import { ChatProviderService } from '@/components/overlays/references'
import { DeviceScale } from '@/core/constants'
import { goBack } from '@/core/navigation/navigationRef'
import { useBackPress } from '@/core/platform/useBackPress'
import { useAppSelector } from '@/core/store/hooks'
import { getNavigateFromChat } from '@/core/store/selectors/chat'

/** The former tab is seen before the chat covers it. */
const PAUSE = 500

/** Whom a card of the chat has led to a tab, the back button leads to the chat again. A tablet's is still open. */
export function useWayBackToChat(isChat = false) {
  const isStillOnTheWay = useAppSelector(getNavigateFromChat)

  useBackPress(isChat && isStillOnTheWay && !DeviceScale.isTablet(), () => {
    goBack()
    setTimeout(ChatProviderService.show, PAUSE)
  })
}
