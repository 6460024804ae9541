import { recordDeviceRequest } from './deviceRequests'
import type { PermissionName, PermissionStatus } from './permissions'

/** Always returns "granted", because browsers ask for permission when the feature is used. */
export async function checkPermission(_name: PermissionName): Promise<PermissionStatus> {
  return 'granted'
}

export const requestPermission = checkPermission

/** Only records the request, because a page cannot open the browser's settings. */
export async function openAppSettings(): Promise<void> {
  recordDeviceRequest('openAppSettings')
}
