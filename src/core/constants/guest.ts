/**
 * The user id of everybody who uses the app without an account. Guests also use it as their access token and as
 * the owner id of their records. No server account has this id.
 */
export const trialUserId = 'trial-user'
