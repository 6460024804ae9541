/**
 * The user id of a guest, the same on every device. It is also the guest's access token and the owner id
 * of the local records. No server account uses it.
 */
export const trialUserId = 'trial-user'
