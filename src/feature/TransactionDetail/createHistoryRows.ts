import type { EditDetail, Transaction, TransactionEditHistory } from '@/core/types/transaction'
import { kebabCaseString } from '@/core/utils/text'

const isGiven = (value: unknown) => value !== null && value !== undefined

/** Splits an edit of several fields into one edit for each field. */
function splitByPart(edit: TransactionEditHistory): TransactionEditHistory[] {
  if (edit.type !== 'multi-fields') return [edit]
  const parts = Object.entries(edit.editDetail ?? {}) as [keyof EditDetail, unknown][]
  return parts
    .filter(([, change]) => isGiven(change))
    .map(([part, change]) => ({ ...edit, type: part, editDetail: { [part]: change } }))
}

/**
 * Creates the rows of a transaction's history, one for each changed field. Omits changes to jars
 * unless the transaction is still an income. Converts stored types such as "splitFor" to
 * "split-for".
 */
export function createHistoryRows(
  edits: readonly TransactionEditHistory[],
  transactionType: Transaction['type'],
): TransactionEditHistory[] {
  return edits
    .flatMap(splitByPart)
    .map((edit) => ({ ...edit, type: kebabCaseString(edit.type) }))
    .filter(({ type }) => type !== 'jar-budgeting' || transactionType === 'INCOME')
}
