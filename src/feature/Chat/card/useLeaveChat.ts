import DeviceScale from '@/core/constants/deviceScale'
import { useCommonFunction } from '@/data/shared/useCommonFunction'

/** Leads from a card to a screen. On a phone the chat goes away; on a tablet it stays open beside the screen. */
export function useLeaveChat() {
  const { closeChatScreen, delay } = useCommonFunction()

  return (open: () => void, wait = 0) =>
    closeChatScreen(() => (wait > 0 ? delay(open, wait) : open()), !DeviceScale.isTablet())
}
