/** A refusal in the server's own words. */
export class ServerError extends Error {
  readonly code?: string | number

  constructor(message: string, code?: string | number) {
    super(message)
    this.name = 'ServerError'
    this.code = code
  }
}
