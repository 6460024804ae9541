import { Keyboard } from 'react-native'
import { DeviceScale } from '@/core/constants'
import { useCommonFunction } from '@/data/shared/useCommonFunction'

/**
 * Returns a function that opens a screen from a card. On a phone this closes the chat. On a tablet
 * the chat stays open beside the screen.
 */
export function useOpenScreenFromChat() {
  const { closeChatScreen, delay } = useCommonFunction()

  /** `wait` delays the screen, in milliseconds, so that the user sees the chat close first. */
  return (openScreen: () => void, wait = 0) => {
    const openLater = () => (wait > 0 ? delay(openScreen, wait) : openScreen())
    if (!DeviceScale.isTablet()) {
      closeChatScreen(openLater)
      return
    }
    Keyboard.dismiss()
    openLater()
  }
}
