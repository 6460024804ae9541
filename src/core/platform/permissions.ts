import { Platform } from 'react-native'
import { check, openSettings, type Permission, request } from 'react-native-permissions'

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

export async function checkPermission(name: PermissionName): Promise<PermissionStatus> {
  const permission = PERMISSIONS[name]
  return permission ? check(permission) : 'granted'
}

export async function requestPermission(name: PermissionName): Promise<PermissionStatus> {
  const permission = PERMISSIONS[name]
  return permission ? request(permission) : 'granted'
}

/** Opens the app's page in the system settings. */
export async function openAppSettings(): Promise<void> {
  await openSettings()
}
