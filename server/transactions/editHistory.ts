import type { EditedInfo } from '../../src/core/types/transaction.ts'
import { defineCollection } from '../base/collection.ts'
import type { Profile } from '../profiles/profile.ts'
import type { EditType, MemberShare, Transaction } from './transaction.ts'

interface Change<Value> {
  before: Value
  after: Value
}

/** The basic fields of a transaction. The history shows their changes together. */
export type EditableInfo = Pick<Transaction, keyof EditedInfo>

/** The old and new values of the fields that an edit has changed. Unchanged fields are missing. */
export interface EditDetail {
  transactionType?: Change<string>
  info?: Change<EditableInfo>
  category?: Change<string>
  tags?: { before: string[]; added: string[]; removed: string[] }
  jarBudgeting?: ({ type: string } & Change<Pick<EditableInfo, 'amount' | 'currency'>>)[]
  recipient?: Change<MemberShare>
  splitFor?: Change<MemberShare[]>
}

/** The type of an edit that has changed only this field. */
const TYPES: Record<keyof EditDetail, EditType> = {
  transactionType: 'transaction-type',
  info: 'info',
  category: 'category',
  tags: 'tags',
  jarBudgeting: 'jar-budgeting',
  recipient: 'recipient',
  splitFor: 'splitFor',
}

export interface Edit {
  _id: string
  transactionId: string
  accountProfileId: string
  userId: string
  type: EditType
  createdAt: number
  detail: EditDetail | null
  /** The transaction before the edit, or null if this edit created it. */
  before: Transaction | null
}

export const edits = defineCollection<Edit, 'transactionId' | 'accountProfileId' | 'createdAt'>({
  name: 'edits',
  indexes: [['transactionId'], ['accountProfileId', 'createdAt']],
  audience: () => [],
})

export function getEditType(detail: EditDetail): EditType {
  const [group, another] = Object.keys(detail) as (keyof EditDetail)[]
  return group && !another ? TYPES[group] : 'multi-fields'
}

/**
 * Returns the version of a transaction that the user may see. Former
 * members do not see edits that were made after they left.
 */
export function getVisibleTransaction(
  profile: Profile | undefined,
  transaction: Transaction,
): Transaction {
  const until = profile?.past?.until ?? Number.POSITIVE_INFINITY
  if (transaction.lastEdit.createdAt <= until) return transaction
  const later = edits
    .find({ transactionId: transaction._id })
    .find((edit) => edit.createdAt > until)
  return later?.before ?? transaction
}
