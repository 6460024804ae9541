import { ModalProviderService } from '@/components/overlays/references'
import DeviceScale from '@/core/constants/deviceScale'
import { openLink } from '@/core/platform/links'
import TranslateService from '@/core/translation/TranslateService'
import { useFinanceSocialAuth } from './useFinanceSocialAuth'

/** Tells how to take the app's access back, after which Apple offers the choice of the address again. */
const STOP_USING_APPLE_ID = 'https://support.apple.com/HT210426'

/** The press handlers of the provider row, the same on every screen that has one. */
export function useProviderSignIn() {
  const handleSocialAuth = useFinanceSocialAuth()
  const signInWithApple = handleSocialAuth({ type: 'apple' })

  /** Who hides the address from us cannot be invited to a shared profile: iOS users are told before. */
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
