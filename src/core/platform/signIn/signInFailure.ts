/** Why a provider gave no credentials. */
export interface SignInFailure {
  /** The provider's own word for it; some of them only say that the user went back. */
  code: string
  message: string
}

export function toSignInFailure(error: unknown): SignInFailure {
  const message = error instanceof Error ? error.message : String(error)
  const code = error instanceof Error && 'code' in error ? String(error.code) : ''
  return { code, message }
}

/** A failure of our own, with a code like the ones the providers' libraries throw. */
export class SignInError extends Error {
  readonly code: string

  constructor(code: string, message: string) {
    super(message)
    this.code = code
  }
}
