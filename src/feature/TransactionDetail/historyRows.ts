import type { EditDetail, Transaction, TransactionEditHistory } from '@/core/types/transaction'
import { kebabCaseString } from '@/core/utils/text'

const isGiven = (value: unknown) => value !== null && value !== undefined

/** An edit that changed several parts is shown as one row for each of them. */
function splitByPart(edit: TransactionEditHistory): TransactionEditHistory[] {
  if (edit.type !== 'multi-fields') return [edit]
  const parts = Object.entries(edit.editDetail ?? {}) as [keyof EditDetail, unknown][]
  return parts
    .filter(([, change]) => isGiven(change))
    .map(([part, change]) => ({ ...edit, type: part, editDetail: { [part]: change } }))
}

/**
 * What was done to a transaction, in the order of the list. The types are spelled as "split-for",
 * however they were stored. Only an income has jars, also if it had some before.
 */
export function toHistoryRows(
  edits: readonly TransactionEditHistory[],
  transactionType: Transaction['type'],
): TransactionEditHistory[] {
  return edits
    .flatMap(splitByPart)
    .map((edit) => ({ ...edit, type: kebabCaseString(edit.type) }))
    .filter(({ type }) => type !== 'jar-budgeting' || transactionType === 'INCOME')
}
