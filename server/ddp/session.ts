import type { Account } from '../accounts/account.ts'
import { accountOfToken } from '../accounts/loginTokens.ts'
import { refuse } from '../base/refusal.ts'

/** What a method knows of the connection that called it, and may change. */
export interface Session {
  /** The login token in use; everything that the connection may do follows from it. */
  token: string | null
  /** Under which address the device reaches this server. */
  readonly origin: string
}

export type Method = (session: Session, ...params: unknown[]) => unknown

export function accountOf(session: Session): Account | undefined {
  const account = accountOfToken(session.token)
  return account?.isWiped ? undefined : account
}

export const requireAccount = (session: Session) => accountOf(session) ?? refuse('Not authorized')
