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

/** Returns whether the app can use the camera or the photos. If access is blocked, offers to open the settings. */
async function checkAccess(name: Access): Promise<boolean> {
  try {
    const previousStatus = await checkPermission(name)
    const status = previousStatus === 'denied' ? await requestPermission(name) : previousStatus
    // A user who has just refused needs no alert. On Android, however, an earlier refusal is only reported
    // after a request, so the alert appears in both cases.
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
