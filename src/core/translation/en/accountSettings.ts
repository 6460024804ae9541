/**
 * Labels for the account settings, where `nameExits` holds the message for a name already in use.
 */
export const accountSettings = {
  accountSettings: 'Account Settings',
  name: 'Name',
  email: 'Email',
  changeUserName: 'Change Name',
  nameExits: 'This name is already taken',
  changePassword: 'Change Password',
  setPassword: 'Set Password',
  cancel: 'Cancel',
  save: 'Save Change',
}
