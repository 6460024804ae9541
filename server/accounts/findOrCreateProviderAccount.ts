import { refuse } from '../base/refusal.ts'
import { settings } from '../settings.ts'
import { type Account, accounts, findAccountByAddress } from './account.ts'
import { createAccount, markAddressAsVerified } from './createAccount.ts'
import { revokeOtherLoginTokens } from './loginTokens.ts'

/** Each sign-in provider has its own field for the token that proves the user's identity. */
function getProviderToken(request: Record<string, unknown>): unknown {
  if (request.facebookSignIn) return request.accessToken
  if (request.googleSignIn) return request.idToken || request.accessToken
  return request.identityToken
}

/**
 * Returns the account of a user who signs in through an external provider, and creates it at the first
 * sign-in.
 *
 * This server cannot verify real tokens. It accepts only development tokens such as "dev:an@example.com", and
 * only if `settings.devProviderLogin` is on.
 */
export function findOrCreateProviderAccount(request: Record<string, unknown>): Account {
  const [, address] = /^dev:(.+)$/.exec(String(getProviderToken(request))) ?? []
  if (!settings.devProviderLogin || !address) refuse('Login failed')
  const account = findAccountByAddress(address)
  if (!account) {
    const [name = address] = address.split('@')
    return createAccount({ address, name, passwordHash: null, isVerified: true })
  }
  if (account.isVerified) return account
  // Somebody else may have signed up with this address, because it was
  // never verified. Remove their password and sign them out.
  revokeOtherLoginTokens(account._id, [])
  const withoutPassword = { ...account, passwordHash: null }
  accounts.put(withoutPassword)
  return markAddressAsVerified(withoutPassword)
}
