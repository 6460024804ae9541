import { keepRequest } from './deviceRequests'
import type { PermissionName, PermissionStatus } from './permissions'

/** A browser asks by itself at the moment of use, so a page has nothing to ask for before. */
export async function checkPermission(_name: PermissionName): Promise<PermissionStatus> {
  return 'granted'
}

export const requestPermission = checkPermission

/** Not done: no page can open a browser's settings. */
export async function openAppSettings(): Promise<void> {
  keepRequest('openAppSettings')
}
