/**
 * The user id of everybody who uses the app without an account. It is also the access token of these guests and
 * the owner id of their records. No server account has this id.
 */
export const trialUserId = 'trial-user'
