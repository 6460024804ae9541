/**
 * Everything the server ever says about a failure. The app looks for the first eight inside an error's
 * text and acts on them, up to wiping the device, so no other text may contain them and none may
 * repeat anything from a request.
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

export type Reason = keyof typeof CODES

export class Refusal extends Error {
  readonly reason: Reason
  readonly code: number

  constructor(reason: Reason) {
    super(reason)
    this.reason = reason
    this.code = CODES[reason]
  }
}

export function refuse(reason: Reason): never {
  throw new Refusal(reason)
}

/** What a client may learn of a failure; anything unforeseen is logged and kept from it. */
export function toRefusal(error: unknown): Refusal {
  if (error instanceof Refusal) return error
  console.error(error)
  return new Refusal('Internal error')
}
