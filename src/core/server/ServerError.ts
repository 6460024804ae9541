/** Thrown if the server answers a request with an error. `message` is the server's own text. */
export class ServerError extends Error {
  readonly code?: string | number

  constructor(message: string, code?: string | number) {
    super(message)
    this.name = 'ServerError'
    this.code = code
  }
}
