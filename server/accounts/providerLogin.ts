import { refuse } from '../base/refusal.ts'
import { settings } from '../settings.ts'
import { type Account, accounts, findByAddress } from './account.ts'
import { endOtherLoginTokens } from './loginTokens.ts'
import { createAccount, verifyAddress } from './signUp.ts'

/** Where each provider's record carries the proof of who signs in. */
function proofIn(request: Record<string, unknown>): unknown {
  if (request.facebookSignIn) return request.accessToken
  if (request.googleSignIn) return request.idToken || request.accessToken
  return request.identityToken
}

/**
 * No provider can be asked from here. For development a made-up proof "dev:<address>" stands for
 * that address, when the settings allow it.
 */
export function accountOfProvider(request: Record<string, unknown>): Account {
  const [, address] = /^dev:(.+)$/.exec(String(proofIn(request))) ?? []
  if (!settings.devProviderLogin || !address) refuse('Login failed')
  const account = findByAddress(address)
  if (!account) {
    const [name = address] = address.split('@')
    return createAccount({ address, name, passwordHash: null, isVerified: true })
  }
  if (account.isVerified) return account
  // Whoever set a password without ever reading the address may not be its owner.
  endOtherLoginTokens(account._id, [])
  const owned = { ...account, passwordHash: null }
  accounts.put(owned)
  return verifyAddress(owned)
}
