/** Who made the request is signed out by now: there is nobody to be told of its failure. */
export class SessionOverError extends Error {
  constructor() {
    super('The session is over')
  }
}
