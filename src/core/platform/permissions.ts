import { Platform } from 'react-native'
import type { Permission } from 'react-native-permissions'

export type PermissionName = 'camera' | 'photos' | 'microphone'

/**
 * "denied" can still be asked for, "blocked" only be changed in the system settings. Android tells
 * the two apart only in its answer to a request.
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
    // The system's own gallery hands over the one photo that was chosen.
    photos: null,
    microphone: 'android.permission.RECORD_AUDIO',
  },
})

/** Loaded when it is used: the module fails while loading in an app that was built without it. */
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
