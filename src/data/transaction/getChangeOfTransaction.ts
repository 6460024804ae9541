import type { EditTransactionType } from '@/core/navigation/routeParams'
import type { EditDetail, EditedInfo } from '@/core/types/transaction'
import { getTagNames, type StoredTransaction } from './storedTransaction'

const toInfo = ({ amount, currency, description, date }: StoredTransaction): EditedInfo => ({
  amount,
  currency,
  description,
  date: date.toISOString(),
})

/** Returns the edited part of a transaction before and after an edit, for its history. */
export function getChangeOfTransaction(
  type: EditTransactionType,
  before: StoredTransaction,
  after: StoredTransaction,
): EditDetail {
  if (type === 'info') return { info: { before: toInfo(before), after: toInfo(after) } }
  if (type === 'category') return { category: { before: before.category, after: after.category } }
  if (type === 'jar-budgeting') return {}
  const [old, now] = [getTagNames(before), getTagNames(after)]
  return {
    tags: {
      before: old,
      added: now.filter((tag) => !old.includes(tag)),
      removed: old.filter((tag) => !now.includes(tag)),
    },
  }
}
