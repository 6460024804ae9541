import { Keyboard } from 'react-native'
import { ChatProviderService } from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import DeviceScale from '@/core/constants/deviceScale'
import { goBack, navigationRef } from '@/core/navigation/navigationRef'
import { getNetworkState } from '@/core/platform/network'
import { setNavigateFromChat } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { showFailureToast } from './reportFailure'

/** In milliseconds. On Android, the chat jumps if it closes before the keyboard has disappeared. */
const KEYBOARD_HIDE_TIME = 900

export const getCurrentScreenKey = () => navigationRef.getCurrentRoute()?.key

/** Closes a screen, unless the user has already left it. */
export function goBackFromScreen(screenKey: string | undefined) {
  if (getCurrentScreenKey() === screenKey) goBack()
}

/** Closes a screen after a delay, unless the user has left it by then. */
async function goBackAfterTimeOut(milliseconds = 1000, screen = getCurrentScreenKey()) {
  await new Promise((resolve) => setTimeout(resolve, milliseconds))
  goBackFromScreen(screen)
}

/** Returns functions that show request errors, close the current screen, and close the chat. */
export function useCommonFunction() {
  const showToastError = () => {
    if (!getNetworkState().isConnected) {
      showToast({
        type: 'info',
        text1: TranslateService.translate('toast.noInternetConnection'),
        visibilityTime: 10_000,
      })
    } else {
      showFailureToast()
    }
  }

  const closeChatScreen = (followUp?: () => void, close = true, isNavigating = true) => {
    if (isNavigating) store.dispatch(setNavigateFromChat(true))
    Keyboard.dismiss()
    const leaveChat = () => {
      if (close) ChatProviderService.close()
      followUp?.()
    }
    if (DeviceScale.isAndroid()) setTimeout(leaveChat, KEYBOARD_HIDE_TIME)
    else leaveChat()
  }

  return {
    showToastError,
    closeChatScreen,
    goBackAfterTimeOut,
    delay: (task?: () => void, milliseconds = 500) => setTimeout(() => task?.(), milliseconds),
  }
}
