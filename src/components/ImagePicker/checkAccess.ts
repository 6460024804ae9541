import { Alert } from 'react-native'
import DeviceScale from '@/core/constants/deviceScale'
import { getConfigValue } from '@/core/platform/buildConfig'
import { checkPermission, openAppSettings, requestPermission } from '@/core/platform/permissions'
import TranslateService from '@/core/translation/TranslateService'
import { LoggerService } from '@/core/utils/logger'

const { translate } = TranslateService

type Access = 'camera' | 'photos'

const TITLES = { camera: 'permissions.camera', photos: 'permissions.photo' } as const

const getTitle = (name: Access) =>
  translate(TITLES[name], {
    appName: getConfigValue(DeviceScale.isiOS() ? 'IOS_APP_NAME' : 'ANDROID_APP_NAME'),
  })

function offerSettings(name: Access) {
  const open = () => openAppSettings().catch(() => {})
  Alert.alert(
    getTitle(name),
    '',
    [
      { text: translate('permissions.cancel') },
      { text: translate('permissions.yes'), onPress: open },
    ],
    { cancelable: false },
  )
}

/**
 * Asks for access to the camera or the photos if necessary. Returns whether the user has granted it. If
 * access is blocked, offers to open the device's settings.
 */
async function checkAccess(name: Access): Promise<boolean> {
  try {
    const previousStatus = await checkPermission(name)
    const status = previousStatus === 'denied' ? await requestPermission(name) : previousStatus
    // Shows no alert to users who have just refused. Android reports an earlier refusal only after the
    // request, so the two cases look the same there, and the alert always appears.
    if (status === 'blocked' && (previousStatus === 'blocked' || DeviceScale.isAndroid()))
      offerSettings(name)
    if (status === 'unavailable') Alert.alert(getTitle(name), '')
    return status === 'granted' || status === 'limited'
  } catch (error) {
    LoggerService({ funcName: 'checkAccess', text: error })
    return false
  }
}

export const checkCamera = () => checkAccess('camera')
export const checkPhoto = () => checkAccess('photos')
