import { Keyboard } from 'react-native'
import { prepareReading } from '@/chat/understand/prepareReading'
import { refreshPresentScreen } from '@/core/navigation/navigationRef'
import {
  CHAT_MODAL_STATUS,
  setNavigateFromChat,
  updateChatModalStatus,
} from '@/core/store/slices/chat'
import { store } from '@/core/store/store'

/** What follows when the chat's sheet has opened, 0, or closed, -1. */
export function followSheet(index: number) {
  store.dispatch(updateChatModalStatus(index))
  if (index === CHAT_MODAL_STATUS.CLOSE) {
    Keyboard.dismiss()
    refreshPresentScreen()
  } else {
    store.dispatch(setNavigateFromChat(false))
    prepareReading()
  }
}
