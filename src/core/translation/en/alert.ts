/**
 * Short alert texts, of which `err` and `userCancel` exist only in English.
 */
export const alert = {
  success: 'Success',
  invalidOTP: 'Invalid OTP',
  err: 'Error',
  userCancel: 'Sign-in canceled',
}
