import type { EditDetail, Transaction, TransactionEditHistory } from '@/core/types/transaction'
import { kebabCaseString } from '@/core/utils/text'

const isGiven = (value: unknown) => value !== null && value !== undefined

/** Splits an edit of several fields into one edit for each field. */
function splitByField(edit: TransactionEditHistory): TransactionEditHistory[] {
  if (edit.type !== 'multi-fields') return [edit]
  const fields = Object.entries(edit.editDetail ?? {}) as [keyof EditDetail, unknown][]
  return fields
    .filter(([, change]) => isGiven(change))
    .map(([field, change]) => ({ ...edit, type: field, editDetail: { [field]: change } }))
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
    .flatMap(splitByField)
    .map((edit) => ({ ...edit, type: kebabCaseString(edit.type) }))
    .filter(({ type }) => type !== 'jar-budgeting' || transactionType === 'INCOME')
}
