export interface SignInFailure {
  /** The provider's error code. Some codes only mean that the user has cancelled. */
  code: string
  message: string
}

export function toSignInFailure(error: unknown): SignInFailure {
  const message = error instanceof Error ? error.message : String(error)
  const code = error instanceof Error && 'code' in error ? String(error.code) : ''
  return { code, message }
}

/** An error with a code, like the errors of the providers' libraries. */
export class SignInError extends Error {
  readonly code: string

  constructor(code: string, message: string) {
    super(message)
    this.code = code
  }
}
