/**
 * Texts for renaming, deleting or leaving a profile. The two confirmations differ: deleting cannot
 * be undone, while somebody who leaves can still view the past activities.
 */
export const profileSettings = {
  title: 'Profile Settings',
  profileName: 'Profile name',
  changeProfileName: 'Change profile name',
  deleteProfile: 'Delete profile',
  deleteConfirmTitle: 'Are you sure you want to delete this profile?',
  deleteConfirmContent: 'This action cannot be undone',
  needToKeep1Profile: '* You need to keep at least 1 profile',
  leaveProfile: 'Leave profile',
  leaveProfileConfirmTitle: 'Are you sure you want to leave this profile?',
  leaveProfileConfirmDes:
    'You can still view the past activities but cannot make any change nor view future ones',
}
