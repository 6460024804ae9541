/*
 * Ends a user's session, with or without deleting their data. Signing out of an account removes
 * the push token on the server and keeps the local records. A wipe first deletes the account on
 * the server and then goes through `deleteRecordsAndSignOut`, as does a guest who signs out
 * without signing up. The steps run from the dialog buttons, and those that wait for the server
 * compare session tokens afterwards, because the session may have changed by then.
 */
import { Platform } from 'react-native'
import { ModalProviderService } from '@/components/overlays/references'
import { useRealm } from '@/core/database/RealmProvider'
import { useRole } from '@/core/session/useRole'
import { useSignOut } from '@/core/session/useSignOut'
import { getSessionToken } from '@/core/store/getSessionToken'
import { useAppSelector } from '@/core/store/hooks'
import { getDeviceToken } from '@/core/store/selectors/app'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import { useTranslate } from '@/core/translation/useTranslate'
import { LoggerService } from '@/core/utils/logger'
import { cancelAllNotification } from '@/data/notification/reminder'
import {
  removeDeviceToken,
  useRemoveDeviceTokenAPI,
} from '@/data/notification/useRemoveDeviceTokenAPI'
import { useSaveDeviceTokenAPI } from '@/data/notification/useSaveDeviceTokenAPI'
import { rejectWhenOverlayCloses } from '@/data/shared/rejectWhenOverlayCloses'
import { reportFailure } from '@/data/shared/reportFailure'
import { runWithLoadingOverlay } from '@/data/shared/runWithLoadingOverlay'
import { deleteUserRecords } from '@/data/user/deleteUserRecords'
import { useUserByDDP } from '@/data/user/useUserByDDP'

/** Provides the actions to sign out and to wipe the account. Both ask for confirmation first. */
export function useSignOutAndWipe() {
  const { t } = useTranslate()
  const realm = useRealm()
  const isGuest = useRole().role().isTrial
  const deviceToken = useAppSelector(getDeviceToken)
  const { onSignOut, leaveToSignUp } = useSignOut()
  const { mutateAsync: requestTokenRemoval } = useRemoveDeviceTokenAPI()
  const { mutate: saveDeviceToken } = useSaveDeviceTokenAPI()
  const { wipeAccount } = useUserByDDP()

  async function deleteRecordsAndSignOut() {
    try {
      // Reads the user from the store when the button is pressed, and before `onSignOut` ends the
      // session.
      await deleteUserRecords(realm, getUserInfo(store.getState())?._id ?? '')
    } catch (error) {
      reportFailure('useSignOutAndWipe.deleteRecordsAndSignOut', error)
      // A guest can try again. Other users must be signed out, because the server has already
      // deleted their account.
      if (isGuest) return
    }
    // Reached after a successful deletion, and for an account also after a failed one. A guest
    // whose deletion failed keeps the session and the reminders.
    cancelAllNotification()
    onSignOut()
  }

  async function signOutAccount() {
    // Compared after the request, to see whether this session is still the current one.
    const session = getSessionToken()
    try {
      // The wait ends when the overlay closes, even if the server stays silent.
      await runWithLoadingOverlay(() => rejectWhenOverlayCloses(requestTokenRemoval(deviceToken)))
    } catch (error) {
      // Only logged, because the user is signed out on the device anyway.
      LoggerService({ funcName: 'onPressSignOut', text: error })
    }
    // After a failed request, `useRemoveDeviceTokenAPI` has already signed the user out.
    if (getSessionToken() === session) onSignOut()
  }

  /**
   * Wipes the account on the server, and returns whether it succeeded. If not, turns push
   * notifications on again.
   */
  async function wipeOnServer() {
    try {
      // Comes before the wipe, so a failure here returns before the account is touched. Calls the
      // plain function, because `requestTokenRemoval` signs the user out when it fails, and here
      // the user must stay.
      await rejectWhenOverlayCloses(removeDeviceToken(deviceToken))
    } catch (error) {
      reportFailure('wipeAccountUser', error)
      return false
    }
    // Not tied to the overlay, so the answer may arrive after the overlay has closed and the user
    // has moved on.
    const { accountWiped } = await wipeAccount()
    if (!accountWiped && deviceToken) saveDeviceToken({ token: deviceToken, platform: Platform.OS })
    return accountWiped
  }

  async function wipeAccountUser() {
    const session = getSessionToken()
    // For a guest the first operand is true, so no request is sent and the deletion starts at
    // once.
    const isWiped = isGuest || (await runWithLoadingOverlay(wipeOnServer))
    // Another user may have signed in during the request. Keep their records.
    if (isWiped && getSessionToken() === session) await deleteRecordsAndSignOut()
  }

  const askToSignOut = () =>
    ModalProviderService.show({
      iconName: 'warning',
      title: t('menu.labelSignOut'),
      labelButtonNo: t('menu.cancel'),
      labelButtonYes: t('menu.yes'),
      typeButtonYesProps: 'danger',
      onPressYes: signOutAccount,
    })

  // Signing up keeps the records and the other exit deletes them, so this dialog needs three
  // buttons instead of yes and no.
  const askGuestToSignOut = () =>
    ModalProviderService.show({
      iconName: 'warning',
      title: t('menu.trialSignOutTitle'),
      content: t('menu.trialSignOutContent'),
      customButtonsLayout: {
        direction: 'column',
        buttons: [
          {
            labelButton: t('button.yesSignUpNow'),
            typeButton: 'primary',
            onPressButton: leaveToSignUp,
          },
          {
            labelButton: t('button.noJustSignOut'),
            typeButton: 'danger',
            onPressButton: deleteRecordsAndSignOut,
          },
          {
            labelButton: t('menu.cancel'),
            typeButton: 'secondary',
            onPressButton: ModalProviderService.close,
          },
        ],
      },
    })

  const askToWipe = () =>
    ModalProviderService.show({
      iconName: 'warning',
      title: t('menu.labelWipeAccount'),
      content: `${t('menu.contentWipeAccount')}\n\n${t('menu.contentWipeDevices')}`,
      labelButtonNo: t('menu.cancel'),
      labelButtonYes: t('menu.yesDoIt'),
      typeButtonYesProps: 'danger',
      onPressYes: wipeAccountUser,
    })

  return {
    navigateToTrialSignUp: leaveToSignUp,
    onPressSignOut: isGuest ? askGuestToSignOut : askToSignOut,
    onPressWipeAccount: askToWipe,
  }
}
