/**
 * Titles and descriptions for three introductory steps, paired by the ending of their keys; line
 * breaks turn the last description into a list.
 */
export const instruction = {
  titleStepOne: 'Tap to open menu',
  descStepOne: 'Manage your account and app settings there',
  titleStepTwo: 'Tap to open profile',
  descStepTwo: 'Manage your profiles including personal, family and group',
  titleStepThree: 'Tap to chat with Tavi Ro',
  descStepThree:
    'Chat with Tavi Ro, you can:\n • Add transaction\n • View transaction report\n • Set jars budget\n • And many more',
}
