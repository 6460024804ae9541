import { nativeBuildVersion } from 'expo-application'
import * as Device from 'expo-device'
import { appVersion } from './appVersion'
import { getConfigValue } from './buildConfig'

/** Device details for support requests. Unknown values are empty strings, which is common in browsers. */
export const deviceInfo = {
  brand: Device.brand ?? '',
  model: Device.modelName ?? '',
  deviceName: Device.deviceName ?? '',
  systemVersion: Device.osVersion ?? '',
  appVersion,
  buildNumber: nativeBuildVersion ?? getConfigValue('BUILD_NUMBER'),
}
