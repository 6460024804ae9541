import { refuse } from '../base/refusal.ts'
import { settings } from '../settings.ts'
import { type Account, accounts, findAccountByAddress } from './account.ts'
import { createAccount, verifyAddress } from './createAccount.ts'
import { revokeOtherLoginTokens } from './loginTokens.ts'

/** Returns the token from the provider that proves the identity of the user. */
function getProviderToken(request: Record<string, unknown>): unknown {
  if (request.facebookSignIn) return request.accessToken
  if (request.googleSignIn) return request.idToken || request.accessToken
  return request.identityToken
}

/**
 * Returns the account of a user who signs in through a provider. Creates it if necessary. This server cannot
 * verify tokens of real providers. It only accepts the development token "dev:<address>", and only if the
 * settings allow it.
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
  // The address was never verified, so its password may have been set by somebody else.
  revokeOtherLoginTokens(account._id, [])
  const withoutPassword = { ...account, passwordHash: null }
  accounts.put(withoutPassword)
  return verifyAddress(withoutPassword)
}
