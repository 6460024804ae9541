/**
 * Thrown if the user has signed out since the request was sent. Do not show it to the current user. If the request failed,
 * `cause` is the error.
 */
export class SessionEndedError extends Error {
  constructor(cause?: Error) {
    super('The session is over', { cause })
  }
}
