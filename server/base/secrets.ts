import { createHash, randomBytes } from 'node:crypto'

/** In the form of the ids that the app makes for its own records. */
export const newId = () => randomBytes(12).toString('hex')

export const newSecret = () => randomBytes(32).toString('base64url')

/** Under which a secret is stored: it can be recognised, but not read back. */
export const fingerprint = (secret: string) => createHash('sha256').update(secret).digest('hex')

/** The same for the same names, and like a new one to everybody else. */
export const idFrom = (...names: string[]) => fingerprint(names.join(' ')).slice(0, 24)
