import type { EditDetail, Transaction, TransactionEditHistory } from '@/core/types/transaction'
import { kebabCaseString } from '@/core/utils/text'

const isGiven = (value: unknown) => value !== null && value !== undefined

/** Splits an edit of several parts into one edit for each part. */
function splitByPart(edit: TransactionEditHistory): TransactionEditHistory[] {
  if (edit.type !== 'multi-fields') return [edit]
  const parts = Object.entries(edit.editDetail ?? {}) as [keyof EditDetail, unknown][]
  return parts
    .filter(([, change]) => isGiven(change))
    .map(([part, change]) => ({ ...edit, type: part, editDetail: { [part]: change } }))
}

/**
 * Creates the rows of the history, one for each changed part. Normalises the types, which are
 * stored as "splitFor" or "split-for". Leaves out edits of jars unless the transaction is still an
 * income.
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
