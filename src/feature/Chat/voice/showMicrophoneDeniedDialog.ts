import { ModalProviderService } from '@/components/overlays/references'
import { DeviceScale } from '@/core/constants'
import { openAppSettings } from '@/core/platform/permissions'
import TranslateService from '@/core/translation/TranslateService'

const { translate } = TranslateService

/**
 * Tells the user that the app may not use the microphone. Phones also get a button that opens the
 * settings, which the app cannot open in a browser.
 */
export function showMicrophoneDeniedDialog() {
  const hasSettings = DeviceScale.isAndroid() || DeviceScale.isiOS()
  ModalProviderService.show({
    iconName: 'warning',
    title: translate('chat.recordAudioDenied'),
    content: translate('chat.recordAudioDeniedDsc'),
    labelButtonNo: translate('notification.cancel'),
    labelButtonYes: hasSettings ? translate('notification.openSettings') : '',
    typeButtonYesProps: 'danger',
    onPressYes: () => openAppSettings().catch(() => {}),
  })
}
