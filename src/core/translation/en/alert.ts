export const alert = {
  success: 'Success',
  invalidOTP: 'Invalid OTP',
  err: 'Error',
  userCancel: 'You canceled signing in',
}
