/** Thrown if the user has signed out since the request was sent. Do not show it to the current user. */
export class SessionOverError extends Error {
  constructor() {
    super('The session is over')
  }
}
