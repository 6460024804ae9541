/*
 * Builds the history entry of one edit from two versions of a transaction, keeping only the part
 * that the kind of edit concerns.
 */
import type { EditTransactionType } from '@/core/navigation/routeParams'
import type { EditDetail, EditedInfo } from '@/core/types/transaction'
import { getTagNames, type StoredTransaction } from './storedTransaction'

/**
 * The date becomes UTC text, and toISOString throws if it is invalid.
 */
const toInfo = ({ amount, currency, description, date }: StoredTransaction): EditedInfo => ({
  amount,
  currency,
  description,
  date: date.toISOString(),
})

/**
 * Returns the values before and after an edit, for the transaction's history. `editType` selects the fields to compare.
 */
export function getChangeOfTransaction(
  editType: EditTransactionType,
  before: StoredTransaction,
  after: StoredTransaction,
): EditDetail {
  if (editType === 'info') return { info: { before: toInfo(before), after: toInfo(after) } }
  if (editType === 'category')
    return { category: { before: before.category, after: after.category } }
  // This edit leaves an empty detail, without any values.
  if (editType === 'jar-budgeting') return {}
  // Every remaining edit type is compared by tags: from [a, b] to [b, c] gives added [c] and
  // removed [a].
  const [oldTags, newTags] = [getTagNames(before), getTagNames(after)]
  return {
    tags: {
      before: oldTags,
      added: newTags.filter((tag) => !oldTags.includes(tag)),
      removed: oldTags.filter((tag) => !newTags.includes(tag)),
    },
  }
}
