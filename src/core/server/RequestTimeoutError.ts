/** Thrown if the server did not answer in time. It may have processed the request anyway. */
export class RequestTimeoutError extends Error {
  constructor() {
    super('The server gave no answer')
  }
}
