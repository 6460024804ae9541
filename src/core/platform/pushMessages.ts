import { getDevicePushTokenAsync } from 'expo-notifications'
import { Platform } from 'react-native'
import { getConfigValue } from './buildConfig'
import { createChannel, requestNotificationPermission } from './notifications'

/**
 * The address under which the server reaches this device, through Firebase on Android and through
 * Apple on iOS; null in a build without push messages.
 * The system shows a message by itself while the app is in the background, on Android on the app's
 * own channel, which therefore must exist before the first message comes.
 */
export async function getPushToken(): Promise<string | null> {
  if (!getConfigValue('PUSH_PLATFORMS').includes(Platform.OS)) return null
  await requestNotificationPermission()
  await createChannel()
  const { data } = await getDevicePushTokenAsync()
  return String(data)
}
