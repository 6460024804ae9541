import { SAVED_LANGUAGE } from '@/core/constants/languages'
import { navigate } from '@/core/navigation/navigationRef'
import type { RouteNameWithoutParams } from '@/core/navigation/routeParams'
import { AUTHENTICATE_ROUTE } from '@/core/navigation/routes'
import { removeItem } from '@/core/platform/keyValueStore'
import { queryClient } from '@/core/server/queryClient'
import { getSocialType } from '@/core/store/selectors/user'
import { deleteAllMessages } from '@/core/store/slices/caching'
import { clearChatBusinessWatchman, disableChatInput } from '@/core/store/slices/chat'
import { deleteChatMessage, deleteUserUnreadCount } from '@/core/store/slices/chatMessages'
import { signOut, startGuestSignUp } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { LoggerService } from '@/core/utils/logger'
import { runAfterInteractions } from '@/core/utils/runAfterInteractions'
import { onSocialLogout } from './useSocialLogin'

/**
 * Signs the user out. The app then shows the sign-in screen, because there is no access token. The user's
 * records stay on the device. The profile list also stays until another account loads its own.
 */
async function onSignOut() {
  await endSession()
  deleteChatOnDevice()
}

/** Deletes the chat from this device, so that the next user cannot read it. */
export function deleteChatOnDevice() {
  store.dispatch(deleteChatMessage())
  store.dispatch(deleteAllMessages())
}

/**
 * Signs a guest out and opens the sign-up screen. The chat stays on the device, because the guest can still
 * go back and continue without an account.
 */
function leaveToSignUp() {
  endSession()
  store.dispatch(startGuestSignUp())
  navigateAfterSignOut(AUTHENTICATE_ROUTE.SIGN_UP)
}

const navigateAfterSignOut = (route: RouteNameWithoutParams) =>
  runAfterInteractions(() => navigate(route))

async function endSession() {
  const { dispatch, getState } = store
  const socialType = getSocialType(getState())
  if (socialType) onSocialLogout(socialType)
  dispatch(signOut())
  await removeItem(SAVED_LANGUAGE).catch((error) =>
    LoggerService({ funcName: 'useSignOut.onSignOut', text: error }),
  )
  dispatch(clearChatBusinessWatchman())
  dispatch(disableChatInput(false))
  dispatch(deleteUserUnreadCount())
  // Many query keys do not contain the user's id, so the next user would see this user's data.
  queryClient.removeQueries()
}

const signOutActions = {
  onSignOut,
  leaveToSignUp,
  navigateAfterSignOut,
}

export const useSignOut = () => signOutActions
