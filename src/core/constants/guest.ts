/**
 * The guest's user id, the same on every device: the key of its local records and its access token.
 * It never names an account on the server.
 */
export const trialUserId = 'trial-user'
