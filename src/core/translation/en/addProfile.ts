/**
 * Texts for choosing the type and currency of a new profile, with the limit of 1 written out.
 */
export const addProfile = {
  title: 'Add Profile',
  desc: "Choose the profile that's right for your management",
  chooseProfileType: 'Choose profile type',
  keyFeatures: 'Key features',
  comingSoon: 'Coming soon',
  setProfileCurrency: 'Set profile currency',
  youCanOnlyHave1FreeProfile: 'You can have only 1 Personal profile',
}
