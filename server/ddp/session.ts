import type { Account } from '../accounts/account.ts'
import { findAccountByToken } from '../accounts/loginTokens.ts'
import { refuse } from '../base/refusal.ts'

/** The login state of a live connection. Methods such as `login` change it. */
export interface Session {
  /** The login token, or null if no user is signed in. */
  token: string | null
  /** The URL of this server as the client knows it, such as "http://localhost:4321". */
  readonly origin: string
}

export type Method = (session: Session, ...params: unknown[]) => unknown

export function getSessionAccount(session: Session): Account | undefined {
  const account = findAccountByToken(session.token)
  return account?.isWiped ? undefined : account
}

export const requireSessionAccount = (session: Session) =>
  getSessionAccount(session) ?? refuse('Not authorized')
