import type { Account } from '../accounts/account.ts'
import { findAccountByToken } from '../accounts/loginTokens.ts'
import { refuse } from '../base/refusal.ts'

/** The state of a live connection. Methods may change it. */
export interface Session {
  /** The login token, which decides what the connection may do. Null while nobody is signed in. */
  token: string | null
  /** The URL at which the device reaches this server. */
  readonly origin: string
}

export type Method = (session: Session, ...params: unknown[]) => unknown

export function getSessionAccount(session: Session): Account | undefined {
  const account = findAccountByToken(session.token)
  return account?.isWiped ? undefined : account
}

export const requireSessionAccount = (session: Session) =>
  getSessionAccount(session) ?? refuse('Not authorized')
