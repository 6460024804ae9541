import { Keyboard } from 'react-native'
import { ChatProviderService } from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import DeviceScale from '@/core/constants/deviceScale'
import { goBack, navigationRef } from '@/core/navigation/navigationRef'
import { getNetworkState } from '@/core/platform/network'
import { setNavigateFromChat } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { tellOfFailure } from './reportFailure'

/** Android slides the keyboard away before the sheet beneath it can move without a jump. */
const KEYBOARD_TIME = 900

export const presentScreen = () => navigationRef.getCurrentRoute()?.key

/** Goes back from the screen, unless the user has left it by then. */
export function leaveScreen(screen: string | undefined) {
  if (presentScreen() === screen) goBack()
}

/** Leaves the present screen, or the given one. */
async function goBackAfterTimeOut(wait = 1000, screen = presentScreen()) {
  await new Promise((resolve) => setTimeout(resolve, wait))
  leaveScreen(screen)
}

/** What the user is told when a request fails, and the small waits around leaving a screen. */
export function useCommonFunction() {
  const showToastError = () => {
    if (!getNetworkState().isConnected) {
      showToast({
        type: 'info',
        text1: TranslateService.translate('toast.noInternetConnection'),
        visibilityTime: 10_000,
      })
    } else {
      tellOfFailure()
    }
  }

  const closeChatScreen = (followUp?: () => void, close = true, isNavigating = true) => {
    if (isNavigating) store.dispatch(setNavigateFromChat(true))
    Keyboard.dismiss()
    const leaveChat = () => {
      if (close) ChatProviderService.close()
      followUp?.()
    }
    if (DeviceScale.isAndroid()) setTimeout(leaveChat, KEYBOARD_TIME)
    else leaveChat()
  }

  return {
    showToastError,
    closeChatScreen,
    goBackAfterTimeOut,
    delay: (task?: () => void, wait = 500) => setTimeout(() => task?.(), wait),
  }
}
