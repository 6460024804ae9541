import type { Transaction } from '@/core/types/transaction'
import { type Field, openFields, type Said } from './changedFields'
import type { TransactionInput } from './serverTransaction'

export interface Edit {
  /** As the person wants it. */
  transaction: TransactionInput
  /** As the person saw it first. */
  read?: Partial<Transaction> | null
  /** What the editor shows of it, all that is given unless said. Nothing else is put back to what was read. */
  shown?: readonly Field[]
}

/** All that the server may have: what was read, and what was sent since and never answered. */
export const versionsOf = (read: Said, tried: readonly Said[]): Said[] => [
  read,
  ...tried.map((fields) => ({ ...read, ...fields })),
]

const shownIn = ({ transaction, shown }: Edit) => shown ?? (Object.keys(transaction) as Field[])

/**
 * What the person has changed. The rest stays out: somebody else may have changed it since it was read. Another
 * amount is always shared out anew, and the jars' step begins with what the server has, whatever was read.
 */
export function findChanges(edit: Edit): TransactionInput {
  const { transaction, read } = edit
  if (!read) return transaction
  const shown = shownIn(edit)
  const changed = new Set(openFields(shown, transaction, [read]))
  if (changed.has('amount')) changed.add('budgets').add('splitFor')
  if (shown.includes('budgets')) changed.add('budgets')
  return Object.fromEntries([...changed].map((field) => [field, transaction[field]]))
}

const splitsOf = ({ budgets, splitFor }: Said): TransactionInput => ({
  budgets,
  splitFor: splitFor?.map(
    (share) =>
      share && {
        memberId: share.memberId,
        memberAvatar: share.memberAvatar,
        amount: share.amount,
      },
  ),
})

/**
 * What the editor shows as it was read although something else was tried since: the person takes that back. An amount
 * is taken back together with the shares that it had.
 */
export function findTakenBack(edit: Edit, tried: readonly Said[]): TransactionInput {
  const { transaction, read } = edit
  if (!read) return {}
  const own = findChanges(edit)
  const open = openFields(shownIn(edit), transaction, versionsOf(read, tried))
  const back = open.filter((field) => !(field in own))
  return {
    ...(back.includes('amount') && splitsOf(read)),
    ...Object.fromEntries(back.map((field) => [field, transaction[field]])),
  }
}
