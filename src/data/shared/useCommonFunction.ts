import { Keyboard } from 'react-native'
import { ChatProviderService } from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import DeviceScale from '@/core/constants/deviceScale'
import { trialUserId } from '@/core/constants/guest'
import { useRealm } from '@/core/database/RealmProvider'
import { goBack, navigationRef } from '@/core/navigation/navigationRef'
import { getNetworkState } from '@/core/platform/network'
import { isGuestDevice } from '@/core/session/isGuestDevice'
import { useSignOut } from '@/core/session/useSignOut'
import { getUserInfo } from '@/core/store/selectors/user'
import { setNavigateFromChat } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { LoggerService } from '@/core/utils/logger'
import { tellOfFailure } from './reportFailure'

/** Android slides the keyboard away before the sheet beneath it can move without a jump. */
const KEYBOARD_TIME = 900

const isAccountGone = (error: unknown) =>
  error instanceof Error && error.message.includes('Invalid user')

/** Of many requests that are refused at once, the first ends the session; a guest may have begun one since. */
function isAccountSignedIn() {
  const userId = getUserInfo(store.getState())?._id
  return userId !== undefined && userId !== trialUserId
}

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
  const realm = useRealm()
  const { onSignOut, deleteAllLocalDatabase } = useSignOut()

  const handleErrorInvalidUser = (error: unknown) => {
    if (!isAccountGone(error) || !isAccountSignedIn()) return
    onSignOut()
    // An account that was only on its way in has nothing here yet: the records are a guest's.
    if (isGuestDevice(realm)) return
    deleteAllLocalDatabase().catch((failure) =>
      LoggerService({ funcName: 'useCommonFunction.deleteAllLocalDatabase', text: failure }),
    )
  }

  const showToastError = (error: unknown) => {
    if (!getNetworkState().isConnected) {
      showToast({
        type: 'info',
        text1: TranslateService.translate('toast.noInternetConnection'),
        visibilityTime: 10_000,
      })
    } else if (isAccountGone(error)) {
      handleErrorInvalidUser(error)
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
    handleErrorInvalidUser,
    closeChatScreen,
    goBackAfterTimeOut,
    delay: (task?: () => void, wait = 500) => setTimeout(() => task?.(), wait),
  }
}
