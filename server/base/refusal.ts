/**
 * All error messages that clients receive. The app searches errors for those above "Login failed" and acts on
 * them: "Invalid user", for example, deletes the user's data on the device. So no other message may contain one
 * of them, and no message may quote the request.
 */
const CODES = {
  'Invalid user': 403,
  'Not authorized': 401,
  'accountProfile not found': 404,
  'Email already exists': 403,
  'Incorrect password': 403,
  'This bill has changed': 409,
  'This record has changed': 409,
  'This record was deleted': 409,
  'Login failed': 403,
  'Not allowed': 403,
  'Not found': 404,
  'Bad request': 400,
  'Internal error': 500,
} as const

export type RefusalReason = keyof typeof CODES

export class Refusal extends Error {
  readonly reason: RefusalReason
  readonly code: number

  constructor(reason: RefusalReason) {
    super(reason)
    this.reason = reason
    this.code = CODES[reason]
  }
}

export function refuse(reason: RefusalReason): never {
  throw new Refusal(reason)
}

/** Returns the error to send to a client. Unexpected errors are logged, and the client receives "Internal error". */
export function toRefusal(error: unknown): Refusal {
  if (error instanceof Refusal) return error
  console.error(error)
  return new Refusal('Internal error')
}
