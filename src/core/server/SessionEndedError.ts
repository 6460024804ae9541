/**
 * Thrown instead of a response if the user signed out while the request was pending. Do not show this error,
 * because the next user would see it. If the request itself failed, `cause` is its error.
 */
export class SessionEndedError extends Error {
  constructor(cause?: Error) {
    super('The session is over', { cause })
  }
}
