/*
 * Stores the new chat status before acting on it: CLOSE dismisses the keyboard and refreshes the
 * current screen, while any other value, not only 0, clears the navigate-from-chat flag and calls
 * preloadModel.
 */
import { Keyboard } from 'react-native'
import { preloadModel } from '@/chat/understand/preloadModel'
import { refreshCurrentScreen } from '@/core/navigation/navigationRef'
import {
  CHAT_MODAL_STATUS,
  setNavigateFromChat,
  updateChatModalStatus,
} from '@/core/store/slices/chat'
import { store } from '@/core/store/store'

/** Updates the app after the chat has opened (0) or closed (-1). */
export function handleChatStatusChange(status: number) {
  store.dispatch(updateChatModalStatus(status))
  if (status === CHAT_MODAL_STATUS.CLOSE) {
    Keyboard.dismiss()
    refreshCurrentScreen()
  } else {
    store.dispatch(setNavigateFromChat(false))
    preloadModel()
  }
}
