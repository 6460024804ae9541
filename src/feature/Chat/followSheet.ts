/*
 * Stores the new chat status first, then acts on it: closing dismisses the keyboard and refreshes
 * the present screen, while any other status clears the navigate-from-chat flag and calls
 * prepareReading.
 */
import { Keyboard } from 'react-native'
import { prepareReading } from '@/chat/understand/prepareReading'
import { refreshPresentScreen } from '@/core/navigation/navigationRef'
import {
  CHAT_MODAL_STATUS,
  setNavigateFromChat,
  updateChatModalStatus,
} from '@/core/store/slices/chat'
import { store } from '@/core/store/store'

/** Updates the app after the chat has opened (0) or closed (-1). */
export function followSheet(status: number) {
  store.dispatch(updateChatModalStatus(status))
  if (status === CHAT_MODAL_STATUS.CLOSE) {
    Keyboard.dismiss()
    refreshPresentScreen()
  } else {
    store.dispatch(setNavigateFromChat(false))
    prepareReading()
  }
}
