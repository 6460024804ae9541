/*
 * Shows a warning dialog about the refused microphone, with a way to the app's settings on Android
 * and iOS.
 */
import { ModalProviderService } from '@/components/overlays/references'
import { DeviceScale } from '@/core/constants'
import { openAppSettings } from '@/core/platform/permissions'
import TranslateService from '@/core/translation/TranslateService'

const { translate } = TranslateService

/** The microphone may not be used. A browser's settings are out of the app's reach. */
export function tellOfRefusal() {
  const hasSettings = DeviceScale.isAndroid() || DeviceScale.isiOS()
  ModalProviderService.show({
    iconName: 'warning',
    title: translate('chat.recordAudioDenied'),
    content: translate('chat.recordAudioDeniedDsc'),
    labelButtonNo: translate('notification.cancel'),
    labelButtonYes: hasSettings ? translate('notification.openSettings') : '',
    typeButtonYesProps: 'danger',
    // Failing to open the settings is ignored. Without the catch, it would surface as an unhandled
    // promise rejection.
    onPressYes: () => openAppSettings().catch(() => {}),
  })
}
