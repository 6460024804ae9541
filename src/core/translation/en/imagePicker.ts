/**
 * Labels for viewing an avatar or replacing it from the library or camera.
 */
export const imagePicker = {
  changeAvatar: 'Change Avatar',
  choosePhoto: 'Choose from the photo library',
  takeAPhoto: 'Take a photo',
  viewAvatar: 'View avatar',
  editAvatar: 'Edit Avatar',
  done: 'Done',
  cancel: 'Cancel',
}
