import { Keyboard } from 'react-native'
import { DeviceScale } from '@/core/constants'
import { useCommonFunction } from '@/data/shared/useCommonFunction'

/** Leads from a card to a screen. On a phone the chat goes away; on a tablet it stays open beside the screen. */
export function useLeaveChat() {
  const { closeChatScreen, delay } = useCommonFunction()

  /** For the milliseconds of `wait` the chat is seen to leave, before the screen behind it changes. */
  return (open: () => void, wait = 0) => {
    const openLater = () => (wait > 0 ? delay(open, wait) : open())
    if (!DeviceScale.isTablet()) {
      closeChatScreen(openLater)
      return
    }
    Keyboard.dismiss()
    openLater()
  }
}
