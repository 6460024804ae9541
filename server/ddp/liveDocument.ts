import type { Account } from '../accounts/account.ts'

/** A record as it is sent over a live connection. */
export interface LiveDocument {
  collection: string
  id: string
  fields: Record<string, unknown>
}

/** Returns the current documents of a subscription. The server calls it again after every change. */
export type Publication = (account: Account, ...params: unknown[]) => LiveDocument[]
