import { createHash, randomBytes } from 'node:crypto'

/** Creates a random id in the same format as the app. */
export const createId = () => randomBytes(12).toString('hex')

export const createSecret = () => randomBytes(32).toString('base64url')

/** Hashes a secret before it is stored. Nobody can sign in with the hashes from a leaked database. */
export const hashSecret = (secret: string) => createHash('sha256').update(secret).digest('hex')

/** Creates an id from several values, such as other ids. The same values always result in the same id. */
export const deriveId = (...values: string[]) => hashSecret(values.join(' ')).slice(0, 24)
