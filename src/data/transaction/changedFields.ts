import { dateToTimestamp } from '@/core/utils/date'
import { deepEqual } from '@/core/utils/deepEqual'
import { isSameSplit } from './isSameSplit'
import type { TransactionInput } from './serverTransaction'

export type Field = keyof TransactionInput

/** A transaction as it was read, recorded or sent. */
export type Said = Omit<TransactionInput, 'date'> & { date?: string | number | null }

/** All that can be chosen otherwise when the chat asks again. */
const IN_CHAT: Field[] = ['splitFor', 'recipient']

export function isSame(field: Field, one: Said, other: Said) {
  if (field === 'splitFor') return isSameSplit(one.splitFor, other.splitFor)
  if (field === 'recipient') return one.recipient?.memberId === other.recipient?.memberId
  if (field === 'date') return dateToTimestamp(one.date) === dateToTimestamp(other.date)
  return deepEqual(one[field], other[field])
}

/** In which of the fields somebody wants a transaction otherwise than it may be, in one of its versions. */
export const openFields = (
  fields: readonly Field[],
  wanted: TransactionInput,
  versions: readonly Said[],
) => fields.filter((field) => versions.some((version) => !isSame(field, wanted, version)))

/** In which fields a payment is said otherwise than it was sent before, or is recorded. */
export function changedFields(transaction: TransactionInput, before: Said, isFromChat: boolean) {
  // An amount that was corrected since has been divided anew.
  if (isFromChat && before.amount !== transaction.amount) return []
  return openFields(isFromChat ? IN_CHAT : (Object.keys(transaction) as Field[]), transaction, [
    before,
  ])
}
