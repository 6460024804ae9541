import { defineCollection } from '../base/collection.ts'
import { createSecret, hashSecret } from '../base/secrets.ts'
import { type Account, accounts } from './account.ts'

interface LoginToken {
  /** The hash of the token. The token itself is not stored. */
  _id: string
  accountId: string
}

const loginTokens = defineCollection<LoginToken, 'accountId'>({
  name: 'login_tokens',
  indexes: [['accountId']],
  audience: (token) => [token.accountId],
})

export function createLoginToken(accountId: string): string {
  const token = createSecret()
  loginTokens.put({ _id: hashSecret(token), accountId })
  return token
}

/**
 * Returns the account that a login token belongs to. Also returns deleted accounts, so that their devices
 * receive the error "Invalid user" instead of "Not authorized".
 */
export function findAccountByToken(token: string | null | undefined): Account | undefined {
  const stored = token ? loginTokens.get(hashSecret(token)) : undefined
  return accounts.get(stored?.accountId)
}

export function revokeLoginToken(token: string): void {
  const stored = loginTokens.get(hashSecret(token))
  if (stored) loginTokens.remove(stored)
}

/** Signs the user out on all devices except those that use one of the `keptTokens`. */
export function revokeOtherLoginTokens(
  accountId: string,
  keptTokens: readonly (string | null)[],
): void {
  const keptIds = keptTokens.map((token) => hashSecret(token ?? ''))
  for (const token of loginTokens.find({ accountId })) {
    if (!keptIds.includes(token._id)) loginTokens.remove(token)
  }
}
