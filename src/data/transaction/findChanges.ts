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

/**
 * What has to be sent of an edit. The rest stays out: somebody else may have changed it since it was read. Another
 * amount is always shared out anew, and the jars' step begins with what the server has, whatever was read.
 */
export function findChanges(
  { transaction, shown = Object.keys(transaction) as Field[] }: Edit,
  versions: readonly Said[],
): TransactionInput {
  const changed = new Set(openFields(shown, transaction, versions))
  if (changed.has('amount')) changed.add('budgets').add('splitFor')
  if (shown.includes('budgets')) changed.add('budgets')
  return Object.fromEntries([...changed].map((field) => [field, transaction[field]]))
}
