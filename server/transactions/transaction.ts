import type { TransactionType } from '../../src/core/types/transaction.ts'
import { defineCollection } from '../base/collection.ts'
import type { Hundredths } from '../base/money.ts'
import type { JarShare } from '../jars/splitIncome.ts'
import { getMemberIds, profiles } from '../profiles/profile.ts'

/** A member's share of a bill. */
export interface MemberShare {
  memberId: string
  amount: Hundredths
}

/** Describes what an edit has changed. Edits of several fields have the type 'multi-fields'. */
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
  /** The user who recorded the transaction. In a group, this is also the member who paid or sent the money. */
  userId: string
  type: TransactionType
  category: string
  amount: Hundredths
  currency: string
  description: string
  date: number
  createdAt: number
  tags: string[]
  /** The description and the tags in lower case and without accents, for searches. */
  searchText: string
  /** The split of an income between the jars. Empty for other types. */
  budgets: JarShare[]
  /** The shares of a group expense. Empty for other types. */
  splitFor: MemberShare[]
  /** The member who received the money. Null unless the type is SEND_MONEY. */
  recipientId: string | null
  isDeleted: boolean
  /** All users who ever paid, received or shared the money, even if a later edit has removed them. */
  everInvolved: string[]
  lastEdit: { type: EditType; userId: string; createdAt: number }
}

/**
 * The columns of the index on transactions. It contains all fields that filters and totals need, so that
 * SQLite can answer these queries from the index alone.
 */
export const INDEXED_FIELDS = [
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

export const transactions = defineCollection<Transaction, (typeof INDEXED_FIELDS)[number]>({
  name: 'transactions',
  indexes: [INDEXED_FIELDS],
  audience({ accountProfileId }) {
    const profile = profiles.get(accountProfileId)
    return profile ? getMemberIds(profile) : []
  },
})

export const isGroupTransaction = ({ type }: Pick<Transaction, 'type'>) =>
  type === 'GROUP_EXPENSE' || type === 'SEND_MONEY'

/** Returns the ids of the members who paid, received or share the money of a group transaction. */
export function getInvolvedMemberIds(transaction: Transaction): string[] {
  if (!isGroupTransaction(transaction)) return []
  const others =
    transaction.type === 'SEND_MONEY'
      ? [transaction.recipientId ?? '']
      : transaction.splitFor.map((share) => share.memberId)
  return [...new Set([transaction.userId, ...others])]
}

export const isNoLongerInvolved = (transaction: Transaction, userId: string) =>
  transaction.everInvolved.includes(userId) && !getInvolvedMemberIds(transaction).includes(userId)

/** Returns a member's share of a group expense. */
export const getMemberShare = (
  { splitFor }: Pick<Transaction, 'splitFor'>,
  memberId: string,
): Hundredths => splitFor.find((share) => share.memberId === memberId)?.amount ?? 0
