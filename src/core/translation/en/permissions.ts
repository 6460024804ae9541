/**
 * Asks for camera and photo access; without a value, {{appName}} becomes empty.
 */
export const permissions = {
  cancel: 'Cancel',
  yes: 'Yes',
  camera: 'Open settings allow the {{appName}} to access the Camera',
  photo: 'Open settings allow the {{appName}} to access the Photo Gallery',
  openSettings: 'Open Settings',
}
