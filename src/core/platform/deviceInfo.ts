import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application'
import * as Device from 'expo-device'
import { getConfigValue } from './buildConfig'

/** What support asks for first. A browser knows little of it; what is unknown is "". */
export const deviceInfo = {
  brand: Device.brand ?? '',
  model: Device.modelName ?? '',
  deviceName: Device.deviceName ?? '',
  systemVersion: Device.osVersion ?? '',
  appVersion: nativeApplicationVersion ?? getConfigValue('VERSION'),
  buildNumber: nativeBuildVersion ?? getConfigValue('BUILD_NUMBER'),
}
