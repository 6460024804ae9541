import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto'
import { promisify } from 'node:util'
import { refuse } from '../base/refusal.ts'

const derive = promisify<string, Buffer, number, Buffer>(scrypt)
const LENGTH = 32

/** The password's SHA-256, the only form in which the app sends it. */
export function readDigest(value: unknown): string {
  const { digest, algorithm } = (value ?? {}) as { digest?: unknown; algorithm?: unknown }
  if (algorithm !== 'sha-256' || typeof digest !== 'string' || !/^[0-9a-f]{64}$/.test(digest)) {
    refuse('Bad request')
  }
  return digest
}

/** A digest alone could be tried out by the million; a slow hash with a salt cannot. */
export async function hashPassword(digest: string): Promise<string> {
  const salt = randomBytes(16)
  const key = await derive(digest, salt, LENGTH)
  return `${salt.toString('base64url')}.${key.toString('base64url')}`
}

/** Takes as long without a stored password, so that an answer's time does not tell who has one. */
export async function isPassword(digest: string, stored: string | null | undefined) {
  const [salt = '', key = ''] = (stored ?? '.').split('.')
  const derived = await derive(digest, Buffer.from(salt, 'base64url'), LENGTH)
  const expected = Buffer.from(key, 'base64url')
  return expected.length === LENGTH && timingSafeEqual(derived, expected)
}
