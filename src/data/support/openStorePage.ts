import DeviceScale from '@/core/constants/deviceScale'
import { getConfigValue } from '@/core/platform/buildConfig'
import { openLink } from '@/core/platform/links'
import { LoggerService } from '@/core/utils/logger'

/** Opens the app's page in the store of the platform. The App Store also receives `appStoreQuery`. */
export async function openStorePage(funcName: string, appStoreQuery = '') {
  const address = DeviceScale.isiOS()
    ? `itms-apps://itunes.apple.com/app/id${getConfigValue('APPSTORE_ID')}${appStoreQuery}`
    : `market://details?id=${getConfigValue('ANDROID_PACKAGE_NAME')}`
  try {
    await openLink(address)
  } catch (error) {
    LoggerService({ funcName, text: error })
  }
}
