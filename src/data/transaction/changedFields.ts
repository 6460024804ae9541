import { dateToTimestamp } from '@/core/utils/date'
import { deepEqual } from '@/core/utils/deepEqual'
import { isSameSplit } from './isSameSplit'
import type { TransactionDetail, TransactionInput } from './serverTransaction'

type Field = keyof TransactionInput
type Said = Partial<TransactionInput | TransactionDetail>

/** All that can be chosen otherwise when the chat asks again. */
const IN_CHAT: Field[] = ['splitFor', 'recipient']

function isSame(field: Field, one: Said, other: Said) {
  if (field === 'splitFor') return isSameSplit(one.splitFor, other.splitFor)
  if (field === 'recipient') return isSameSplit([one.recipient ?? null], [other.recipient ?? null])
  if (field === 'date') return dateToTimestamp(one.date) === dateToTimestamp(other.date)
  return deepEqual(one[field as keyof Said], other[field as keyof Said])
}

/** In which fields a payment is said otherwise than it was sent before, or is recorded. */
export function changedFields(transaction: TransactionInput, before: Said, isFromChat: boolean) {
  // An amount that was corrected since has been divided anew.
  if (isFromChat && before.amount !== transaction.amount) return []
  const fields = isFromChat ? IN_CHAT : (Object.keys(transaction) as Field[])
  return fields.filter((field) => !isSame(field, transaction, before))
}
