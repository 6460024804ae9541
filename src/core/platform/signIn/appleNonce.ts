import { sha256 } from '@/core/platform/digest'
import { randomUUID } from '@/core/platform/randomId'

/**
 * Creates a nonce for one sign-in with Apple. Apple receives only the digest and adds it to the identity token.
 * Our server receives the nonce itself, so a stolen token cannot be used without it.
 */
export function createAppleNonce() {
  const nonce = randomUUID()
  return { nonce, digest: sha256(nonce) }
}
