import { getDevicePushTokenAsync } from 'expo-notifications'
import { Platform } from 'react-native'
import { getConfigValue } from './buildConfig'
import { createNotificationChannel, requestNotificationPermission } from './notifications'

/**
 * Returns the device token for push messages (FCM on Android, APNs on iOS), or null in builds without them. Also
 * creates the Android channel, which must exist before the first message arrives.
 */
export async function getPushToken(): Promise<string | null> {
  if (!getConfigValue('PUSH_PLATFORMS').includes(Platform.OS)) return null
  await requestNotificationPermission()
  await createNotificationChannel()
  const { data } = await getDevicePushTokenAsync()
  return String(data)
}
