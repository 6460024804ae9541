/** An error that the server returned, with the server's message. */
export class ServerError extends Error {
  readonly code?: string | number

  constructor(message: string, code?: string | number) {
    super(message)
    this.name = 'ServerError'
    this.code = code
  }
}
