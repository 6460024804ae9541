/**
 * Texts for dialogs and pickers. Only the two pickers are nested, up to
 * "modal.chooseTime.timeList.today"; the other texts lie directly under "modal". Many dialogs use
 * a pair of keys, a heading such as `sessionLost` and its explanation in `sessionLostContent`, so
 * both need changing together. The explanations make promises about the user's data, for example
 * that records on the device are kept after `sessionEnded` but deleted after `accountWiped`, and
 * must change when that behavior does. `linkOutdatedContent` likewise states how long a link is
 * valid. `noteBeforeUsingAppleID` contains line breaks, which show only where the dialog preserves
 * them.
 */
export const modal = {
  chooseTime: {
    title: 'Choose time',
    timeList: {
      yesterday: 'Yesterday',
      today: 'Today',
      lastweek: 'Last week',
      last7days: 'Last 7 days',
      lastmonth: 'Last month',
      thismonth: 'This month',
      lastquarter: 'Last quarter',
      thisquarter: 'This quarter',
      lastyear: 'Last year',
      last365days: 'Last 365 days',
      thisyear: 'This year',
      allthetime: 'All the time',
      custom: 'Custom',
    },
  },
  calendar: {
    startDate: 'Start Date',
    endDate: 'End Date',
    cancel: 'Cancel',
    done: 'Done',
  },
  unPin: 'Unpin',
  confirmUnPin: 'Are you sure you want to unpin this page?',
  updateCurrentPin: 'Update current pin',
  createNewPin: 'Create new pin',
  confirmDeleteTransaction: 'Are you sure you want to delete this transaction?',
  confirmDeleteTransactionContent: 'This action cannot be undone.',
  requireSignOut: 'This action requires you to sign out',
  sessionEnded: 'Please sign in again',
  sessionEndedContent:
    'You were signed out because your password was changed on another device. Your records on this device are safe.',
  accountWiped: 'Your account was wiped',
  accountWipedContent: 'Your own records were deleted too, including those on this device.',
  sessionLost: 'Please sign in again',
  sessionLostContent: 'Your sign-in is no longer valid. Your records on this device are safe.',
  linkOutdated: 'This link no longer works',
  linkOutdatedContent:
    'A link to a new password works once, for one day, and only until you ask for another one. We can send you a new link.',
  guestRecords: 'Transactions without an account',
  guestRecordsContent:
    'Somebody has recorded transactions on this device without an account. If they are yours, you can move them to this account. Otherwise you can still find them after signing out, under “Continue without account”.',
  nothingStays: "This browser won't keep your records",
  nothingStaysContent:
    "You're in a private window, or site data is blocked. Anything you record without an account or in a personal profile will be lost when you close or reload this page.",
  lostRecords: 'Your browser has deleted your records',
  lostRecordsContent:
    'Anything you recorded here without an account or in a personal profile is gone. This can happen when a browser runs out of space or its files are damaged. Your other profiles will be back when you sign in.',
  damagedRecords: 'Some records are damaged',
  damagedRecordsContent:
    "Some of your records on this device couldn't be read. Please check your transactions and add anything that's missing.",
  noteBeforeUsingAppleID:
    'You should select “Share My Email” option. \nOtherwise, you may not be able to use the features that require sharing email address. \n\rIf you can not see “Share My Email” option, please try again after selecting “Stop using Apple ID” on your phone setting',
}
