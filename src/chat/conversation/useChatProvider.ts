import { Keyboard } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import DeviceScale from '@/core/constants/deviceScale'
import { refreshPresentScreen } from '@/core/navigation/navigationRef'
import { setAdjustPan, setAdjustResize } from '@/core/platform/keyboard'
import {
  CHAT_MODAL_STATUS,
  setNavigateFromChat,
  updateChatModalStatus,
} from '@/core/store/slices/chat'
import { store } from '@/core/store/store'

/** The chat opens to the full height of its box. */
const SNAP_POINTS = ['100%']

/** The sheet tells where it stands, 0 open and -1 closed, whenever that changes. */
function handleOnChange(index: number) {
  store.dispatch(updateChatModalStatus(index))
  if (index === CHAT_MODAL_STATUS.CLOSE) {
    Keyboard.dismiss()
    refreshPresentScreen()
    setAdjustPan()
  } else {
    store.dispatch(setNavigateFromChat(false))
    setAdjustResize()
  }
}

/** What the sheet of the chat needs. */
export function useChatProvider() {
  const { top } = useSafeAreaInsets()
  return {
    topInset: DeviceScale.isAndroid() ? 0 : top,
    snapPoints: SNAP_POINTS,
    handleOnChange,
  }
}
