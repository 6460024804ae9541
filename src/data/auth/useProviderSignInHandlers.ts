import { ModalProviderService } from '@/components/overlays/references'
import DeviceScale from '@/core/constants/deviceScale'
import { openLink } from '@/core/platform/links'
import TranslateService from '@/core/translation/TranslateService'
import { useFinanceSocialAuth } from './useFinanceSocialAuth'

/**
 * A help page about disconnecting an app from an Apple ID. When the user signs in again, Apple asks whether to share
 * the email address.
 */
const STOP_USING_APPLE_ID = 'https://support.apple.com/HT210426'

/** Returns the press handlers for the sign-in buttons of all providers. */
export function useProviderSignInHandlers() {
  const handleSocialAuth = useFinanceSocialAuth()
  const signInWithApple = handleSocialAuth({ type: 'apple' })

  /** Warns iOS users that nobody can invite them to a shared profile if they hide their email address. */
  const showAppleNote = () =>
    ModalProviderService.show({
      content: TranslateService.translate('modal.noteBeforeUsingAppleID'),
      isDisableBackdropPress: true,
      customButtonsLayout: {
        direction: 'column',
        buttons: [
          { typeButton: 'primary', labelButton: 'OK', onPressButton: signInWithApple },
          {
            typeButton: 'danger',
            labelButton: TranslateService.translate('button.stopUsingAppleId'),
            onPressButton: () => openLink(STOP_USING_APPLE_ID),
          },
        ],
      },
    })

  return {
    handleSocialAuth,
    handleAuthWithApple: DeviceScale.isiOS() ? showAppleNote : signInWithApple,
  }
}
