import { dateToTimestamp } from '@/core/utils/date'
import { deepEqual } from '@/core/utils/deepEqual'
import { isSameSplit } from './isSameSplit'
import type { TransactionInput } from './serverTransaction'

export type TransactionInputField = keyof TransactionInput

/** A transaction as it was read, recorded or sent. */
export type TransactionVersion = Omit<TransactionInput, 'date'> & { date?: string | number | null }

/** The fields that the user can choose differently when a card in the chat asks again. */
const CHAT_FIELDS: TransactionInputField[] = ['splitFor', 'recipient']

export function isSameValue(
  field: TransactionInputField,
  one: TransactionVersion,
  other: TransactionVersion,
) {
  if (field === 'splitFor') return isSameSplit(one.splitFor, other.splitFor)
  if (field === 'recipient') return one.recipient?.memberId === other.recipient?.memberId
  if (field === 'date') return dateToTimestamp(one.date) === dateToTimestamp(other.date)
  return deepEqual(one[field], other[field])
}

/** Returns the fields whose wanted value differs from at least one of the versions. */
export const findDifferentFields = (
  fields: readonly TransactionInputField[],
  wanted: TransactionInput,
  versions: readonly TransactionVersion[],
) => fields.filter((field) => versions.some((version) => !isSameValue(field, wanted, version)))

/** Returns the fields of a payment that differ from what was sent or recorded before. */
export function findCorrectedFields(
  transaction: TransactionInput,
  before: TransactionVersion,
  isFromChat: boolean,
) {
  // The amount was corrected after the payment was recorded, and the new amount has its own split.
  if (isFromChat && before.amount !== transaction.amount) return []
  return findDifferentFields(
    isFromChat ? CHAT_FIELDS : (Object.keys(transaction) as TransactionInputField[]),
    transaction,
    [before],
  )
}
