import type { TransactionType } from '../../src/core/types/transaction.ts'
import { defineCollection } from '../base/collection.ts'
import type { Hundredths } from '../base/money.ts'
import type { JarShare } from '../jars/split.ts'
import { memberIds, profiles } from '../profiles/profile.ts'

/** One member's part of a shared transaction. */
export interface MemberShare {
  memberId: string
  amount: Hundredths
}

/** What was done to a transaction: its one group of values that changed, if only one did. */
export type EditType =
  | 'new'
  | 'delete'
  | 'transaction-type'
  | 'info'
  | 'category'
  | 'tags'
  | 'jar-budgeting'
  | 'recipient'
  | 'splitFor'
  | 'multi-fields'

export interface Transaction {
  _id: string
  accountProfileId: string
  /** Who recorded it: in a group also who paid the expense or sent the money. */
  userId: string
  type: TransactionType
  category: string
  amount: Hundredths
  currency: string
  description: string
  date: number
  createdAt: number
  tags: string[]
  /** What a search looks through: the note and the tags, without case and accents. */
  searchText: string
  /** How an income went into the jars; empty for every other type. */
  budgets: JarShare[]
  /** Whom a group expense was for. */
  splitFor: MemberShare[]
  /** Who received the money that was sent. */
  recipientId: string | null
  isDeleted: boolean
  /** Everybody who ever paid, shared, sent or received. */
  everInvolved: string[]
  lastEdit: { type: EditType; userId: string; createdAt: number }
}

/**
 * All that filters and sums ask for, in one index: it finds a page in the order of the dates, and adds
 * up without reading the records themselves.
 */
export const LEDGER = [
  'accountProfileId',
  'isDeleted',
  'date',
  'createdAt',
  'type',
  'category',
  'currency',
  'amount',
  'userId',
  'recipientId',
  'splitFor',
  'everInvolved',
  'tags',
  'searchText',
] as const satisfies (keyof Transaction)[]

export const transactions = defineCollection<Transaction, (typeof LEDGER)[number]>({
  name: 'transactions',
  indexes: [LEDGER],
  audience({ accountProfileId }) {
    const profile = profiles.get(accountProfileId)
    return profile ? memberIds(profile) : []
  },
})

export const isGroupType = ({ type }: Pick<Transaction, 'type'>) =>
  type === 'GROUP_EXPENSE' || type === 'SEND_MONEY'

/** Whose money a group transaction moves. */
export function involvedIn(transaction: Transaction): string[] {
  if (!isGroupType(transaction)) return []
  const others =
    transaction.type === 'SEND_MONEY'
      ? [transaction.recipientId ?? '']
      : transaction.splitFor.map((share) => share.memberId)
  return [...new Set([transaction.userId, ...others])]
}

export const isNoLongerInvolved = (transaction: Transaction, userId: string) =>
  transaction.everInvolved.includes(userId) && !involvedIn(transaction).includes(userId)

/** What a member has to bear of a group expense. */
export const shareOf = (
  { splitFor }: Pick<Transaction, 'splitFor'>,
  memberId: string,
): Hundredths => splitFor.find((share) => share.memberId === memberId)?.amount ?? 0
