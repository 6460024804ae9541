import type { Account } from '../accounts/account.ts'

/** One record as a client's live collection holds it. */
export interface LiveDocument {
  collection: string
  id: string
  fields: Record<string, unknown>
}

/** What a subscription holds at this moment; it is asked again after every change. */
export type Publication = (account: Account, ...params: unknown[]) => LiveDocument[]
