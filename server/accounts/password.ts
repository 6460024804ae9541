import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto'
import { promisify } from 'node:util'
import { refuse } from '../base/refusal.ts'

const derive = promisify<string, Buffer, number, Buffer>(scrypt)
const LENGTH = 32

/** Validates the SHA-256 digest of a password. The app never sends the password itself. */
export function parsePasswordDigest(password: unknown): string {
  const { digest, algorithm } = (password ?? {}) as { digest?: unknown; algorithm?: unknown }
  if (algorithm !== 'sha-256' || typeof digest !== 'string' || !/^[0-9a-f]{64}$/.test(digest)) {
    refuse('Bad request')
  }
  return digest
}

/**
 * Hashes the digest of a password before it is stored. The salt and the slow algorithm make it hard to guess
 * passwords from a leaked database.
 */
export async function hashPassword(digest: string): Promise<string> {
  const salt = randomBytes(16)
  const key = await derive(digest, salt, LENGTH)
  return `${salt.toString('base64url')}.${key.toString('base64url')}`
}

/**
 * Compares the digest of a password with a stored hash. If there is no stored hash, the comparison takes the
 * same time. Otherwise, the response time would reveal which addresses have an account.
 */
export async function isCorrectPassword(digest: string, storedHash: string | null | undefined) {
  const [salt = '', key = ''] = (storedHash ?? '.').split('.')
  const derived = await derive(digest, Buffer.from(salt, 'base64url'), LENGTH)
  const expected = Buffer.from(key, 'base64url')
  return expected.length === LENGTH && timingSafeEqual(derived, expected)
}
