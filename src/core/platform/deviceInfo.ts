import { nativeBuildVersion } from 'expo-application'
import * as Device from 'expo-device'
import { appVersion } from './appVersion'
import { getConfigValue } from './buildConfig'

/**
 * Details of the device for support requests. Values that the browser or device does not provide are empty
 * strings.
 */
export const deviceInfo = {
  brand: Device.brand ?? '',
  model: Device.modelName ?? '',
  deviceName: Device.deviceName ?? '',
  systemVersion: Device.osVersion ?? '',
  appVersion,
  buildNumber: nativeBuildVersion ?? getConfigValue('BUILD_NUMBER'),
}
