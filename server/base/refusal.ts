/**
 * All error messages that clients can receive.
 *
 * The app searches errors for the messages above "Login failed" and reacts to them. For example, "Invalid
 * user" makes it delete the user's data from the device. Therefore, no other message may contain one of these
 * texts or quote the request.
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
  'More than the debt': 403,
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

/** Converts any error to one that clients may see. Unexpected errors are logged and become "Internal error". */
export function toRefusal(error: unknown): Refusal {
  if (error instanceof Refusal) return error
  console.error(error)
  return new Refusal('Internal error')
}
