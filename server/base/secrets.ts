import { createHash, randomBytes } from 'node:crypto'

/** Returns a random id in the same format as the ids that the app creates. */
export const createId = () => randomBytes(12).toString('hex')

export const createSecret = () => randomBytes(32).toString('base64url')

/** Hashes a secret. Only the hash is stored, so that a leaked database contains no valid tokens. */
export const hashSecret = (secret: string) => createHash('sha256').update(secret).digest('hex')

/** Derives an id from names: the same names always result in the same id. */
export const deriveId = (...names: string[]) => hashSecret(names.join(' ')).slice(0, 24)
