/**
 * Names of the profile types, short and with “Profile” added, and messages about profiles. The
 * test compares `profileName` without the spaces in its braces, so these may differ between
 * languages.
 */
export const accountProfile = {
  personal: 'Personal',
  personalPremium: 'Personal Premium',
  family: 'Family',
  group: 'Group',
  personalProfile: 'Personal Profile',
  personalPremiumProfile: 'Personal Premium Profile',
  familyProfile: 'Family Profile',
  groupProfile: 'Group Profile',
  profileSettings: 'Profile settings',
  addProfile: 'Add profile',
  disableBtnAddNotice:
    'This feature is not available for trial users. Please register an account to explore this feature',
  deactivatedProfileTitle: 'This feature is not available',
  profileDeletedMessage: '{{ profileName }} has been deleted',
}
