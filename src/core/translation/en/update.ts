/**
 * Texts for a required update and for maintenance. The description needs a value for {{store}},
 * for which appStore and playStore hold the names; without one, the sentence has a gap.
 */
export const update = {
  updateLabel: 'App Update Required!',
  updateContent: 'We have added new feature and fix some bugs to make your experience seamless.',
  updateRequired: 'Update your application to the latest version',
  updateDescription:
    'A brand new version of Tavi Ro app is available in the {{store}}. Please update your app to use all of our amazing features.',
  updateButton: 'Update Now',
  appStore: 'App Store',
  playStore: 'Play Store',
  maintenance: 'Maintenance',
  maintenanceDescription:
    'We are under maintenance, we will be back later. Once we will back we will inform you. Thank you.',
}
