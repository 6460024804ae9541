import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto'
import { promisify } from 'node:util'
import { refuse } from '../base/refusal.ts'

const derive = promisify<string, Buffer, number, Buffer>(scrypt)
const LENGTH = 32

/** Validates the SHA-256 digest of a password. The app never sends the password itself. */
export function parsePasswordDigest(value: unknown): string {
  const { digest, algorithm } = (value ?? {}) as { digest?: unknown; algorithm?: unknown }
  if (algorithm !== 'sha-256' || typeof digest !== 'string' || !/^[0-9a-f]{64}$/.test(digest)) {
    refuse('Bad request')
  }
  return digest
}

/** Hashes a digest again, slowly and with a salt. From the digest alone, simple passwords could be found quickly. */
export async function hashPassword(digest: string): Promise<string> {
  const salt = randomBytes(16)
  const key = await derive(digest, salt, LENGTH)
  return `${salt.toString('base64url')}.${key.toString('base64url')}`
}

/**
 * Compares a digest with a stored hash. Takes the same time without a hash. Otherwise, the response time would
 * reveal which addresses have an account.
 */
export async function isCorrectPassword(digest: string, storedHash: string | null | undefined) {
  const [salt = '', key = ''] = (storedHash ?? '.').split('.')
  const derived = await derive(digest, Buffer.from(salt, 'base64url'), LENGTH)
  const expected = Buffer.from(key, 'base64url')
  return expected.length === LENGTH && timingSafeEqual(derived, expected)
}
