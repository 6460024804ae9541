import DeviceScale from '@/core/constants/deviceScale'
import { getConfigValue } from '@/core/platform/buildConfig'
import { openLink } from '@/core/platform/links'
import { LoggerService } from '@/core/utils/logger'

const storePage = () =>
  DeviceScale.isiOS()
    ? `itms-apps://itunes.apple.com/app/id${getConfigValue('APPSTORE_ID')}`
    : `market://details?id=${getConfigValue('ANDROID_PACKAGE_NAME')}`

/** Opens the app's page in the store of the platform. */
export async function openAppInStore() {
  try {
    await openLink(storePage())
  } catch (error) {
    LoggerService({ funcName: 'openAppInStore', text: error })
  }
}
