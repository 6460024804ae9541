import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application'
import Constants from 'expo-constants'
import * as Device from 'expo-device'

/** What support asks for first. A browser knows little of it; what is unknown is "". */
export const deviceInfo = {
  brand: Device.brand ?? '',
  model: Device.modelName ?? '',
  deviceName: Device.deviceName ?? '',
  systemVersion: Device.osVersion ?? '',
  appVersion: nativeApplicationVersion ?? Constants.expoConfig?.version ?? '',
  buildNumber: nativeBuildVersion ?? Constants.expoConfig?.ios?.buildNumber ?? '',
}
