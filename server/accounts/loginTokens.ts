import { defineCollection } from '../base/collection.ts'
import { fingerprint, newSecret } from '../base/secrets.ts'
import { type Account, accounts } from './account.ts'

interface LoginToken {
  /** The token's fingerprint: the token itself is known to its holder alone. */
  _id: string
  accountId: string
}

const loginTokens = defineCollection<LoginToken, 'accountId'>({
  name: 'login_tokens',
  indexes: [['accountId']],
  audience: (token) => [token.accountId],
})

export function createLoginToken(accountId: string): string {
  const token = newSecret()
  loginTokens.put({ _id: fingerprint(token), accountId })
  return token
}

/** Whose token it is: a wiped account still answers to its tokens, so that its devices learn of it. */
export function accountOfToken(token: string | null | undefined): Account | undefined {
  const known = token ? loginTokens.get(fingerprint(token)) : undefined
  return accounts.get(known?.accountId)
}

export function endLoginToken(token: string): void {
  const known = loginTokens.get(fingerprint(token))
  if (known) loginTokens.remove(known)
}

/** Signs the account out everywhere but where the kept tokens are in use. */
export function endOtherLoginTokens(accountId: string, kept: readonly (string | null)[]): void {
  const keptIds = kept.map((token) => fingerprint(token ?? ''))
  for (const token of loginTokens.find({ accountId })) {
    if (!keptIds.includes(token._id)) loginTokens.remove(token)
  }
}
