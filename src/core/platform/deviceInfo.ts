import { nativeBuildVersion } from 'expo-application'
import * as Device from 'expo-device'
import { appVersion } from './appVersion'
import { getConfigValue } from './buildConfig'

/** What support asks for first. A browser knows little of it; what is unknown is "". */
export const deviceInfo = {
  brand: Device.brand ?? '',
  model: Device.modelName ?? '',
  deviceName: Device.deviceName ?? '',
  systemVersion: Device.osVersion ?? '',
  appVersion,
  buildNumber: nativeBuildVersion ?? getConfigValue('BUILD_NUMBER'),
}
