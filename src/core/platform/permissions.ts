import { Platform } from 'react-native'
import type { Permission } from 'react-native-permissions'

export type PermissionName = 'camera' | 'photos' | 'microphone'

/**
 * The app can request a "denied" permission again. The user can only grant a "blocked" permission in the system
 * settings. On Android, `checkPermission` returns "denied" for both, so only the result of `requestPermission`
 * is exact.
 */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable'

const PERMISSIONS = Platform.select<Record<PermissionName, Permission | null>>({
  ios: {
    camera: 'ios.permission.CAMERA',
    photos: 'ios.permission.PHOTO_LIBRARY',
    microphone: 'ios.permission.MICROPHONE',
  },
  default: {
    camera: 'android.permission.CAMERA',
    // Android's photo picker needs no permission.
    photos: null,
    microphone: 'android.permission.RECORD_AUDIO',
  },
})

/** Loads the library on demand, because importing it throws in builds without its native module. */
function getLibrary(): typeof import('react-native-permissions') {
  return require('react-native-permissions')
}

export async function checkPermission(name: PermissionName): Promise<PermissionStatus> {
  const permission = PERMISSIONS[name]
  return permission ? getLibrary().check(permission) : 'granted'
}

export async function requestPermission(name: PermissionName): Promise<PermissionStatus> {
  const permission = PERMISSIONS[name]
  return permission ? getLibrary().request(permission) : 'granted'
}

/** Opens the app's page in the system settings. */
export async function openAppSettings(): Promise<void> {
  await getLibrary().openSettings()
}
