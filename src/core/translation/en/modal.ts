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
  accountWipedContent: 'Your own records were deleted with it, on this device as well.',
  sessionLost: 'Please sign in again',
  sessionLostContent:
    'The server did not accept your sign-in any longer. Your records on this device are safe.',
  nothingStays: 'This browser keeps nothing',
  nothingStaysContent:
    'In a private window, or with site data blocked, the app has no place for your records. What you record without an account or in a personal profile is gone when you close or reload this page.',
  lostRecords: 'Your browser has deleted your records',
  lostRecordsContent:
    'What you recorded here without an account or in a personal profile is gone. Browsers do this when they run out of space or when their files are damaged. What you recorded in other profiles is back when you sign in.',
  damagedRecords: 'Some records are damaged',
  damagedRecordsContent:
    'This device could not read all that you have recorded here, and shows the rest. Please look through your transactions and add what is missing.',
  noteBeforeUsingAppleID:
    'You should select “Share My Email” option. \nOtherwise, you may not be able to use the features that require sharing email address. \n\rIf you can not see “Share My Email” option, please try again after selecting “Stop using Apple ID” on your phone setting',
}
