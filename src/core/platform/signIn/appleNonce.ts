import { sha256 } from '@/core/platform/digest'
import { randomUUID } from '@/core/platform/randomId'

/**
 * A secret for one sign-in with Apple, which is only told its digest and writes that into the identity
 * token. Our server gets the secret itself: nobody can sign in with a token that they came by.
 */
export function createAppleNonce() {
  const nonce = randomUUID()
  return { nonce, digest: sha256(nonce) }
}
