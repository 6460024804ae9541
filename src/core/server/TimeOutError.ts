/** The server took too long. What it was asked for may be done all the same. */
export class TimeOutError extends Error {
  constructor() {
    super('The server gave no answer')
  }
}
