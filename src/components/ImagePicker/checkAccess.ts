import { Alert } from 'react-native'
import DeviceScale from '@/core/constants/deviceScale'
import { getConfigValue } from '@/core/platform/buildConfig'
import { checkPermission, openAppSettings, requestPermission } from '@/core/platform/permissions'
import TranslateService from '@/core/translation/TranslateService'
import { LoggerService } from '@/core/utils/logger'

const { translate } = TranslateService

type Access = 'camera' | 'photos'

const TITLES = { camera: 'permissions.camera', photos: 'permissions.photo' } as const

const titleOf = (name: Access) =>
  translate(TITLES[name], {
    appName: getConfigValue(DeviceScale.isiOS() ? 'IOS_APP_NAME' : 'ANDROID_APP_NAME'),
  })

function offerSettings(name: Access) {
  const open = () => openAppSettings().catch(() => {})
  Alert.alert(
    titleOf(name),
    '',
    [
      { text: translate('permissions.cancel') },
      { text: translate('permissions.yes'), onPress: open },
    ],
    { cancelable: false },
  )
}

/** Whether the camera or the photo library may be used. A refusal for good is told to the user. */
async function checkAccess(name: Access): Promise<boolean> {
  try {
    const known = await checkPermission(name)
    const status = known === 'denied' ? await requestPermission(name) : known
    // Who has just refused needs no reminder. Android, though, tells only now of an old refusal.
    if (status === 'blocked' && (known === 'blocked' || DeviceScale.isAndroid()))
      offerSettings(name)
    if (status === 'unavailable') Alert.alert(titleOf(name), '')
    return status === 'granted' || status === 'limited'
  } catch (error) {
    LoggerService({ funcName: 'checkAccess', text: error })
    return false
  }
}

export const checkCamera = () => checkAccess('camera')
export const checkPhoto = () => checkAccess('photos')
