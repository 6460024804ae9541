import { dateToTimestamp } from '@/core/utils/date'
import { deepEqual } from '@/core/utils/deepEqual'
import { isSameSplit } from './isSameSplit'
import type { TransactionInput } from './serverTransaction'

export type TransactionInputField = keyof TransactionInput

/** A version of a transaction, for example as the app has loaded or sent it. */
export type TransactionVersion = Omit<TransactionInput, 'date'> & { date?: string | number | null }

/** The only fields that the user can change on a chat card that asks for a payment. */
const CHAT_FIELDS: TransactionInputField[] = ['splitFor', 'recipient']

export function hasSameFieldValue(
  field: TransactionInputField,
  firstVersion: TransactionVersion,
  secondVersion: TransactionVersion,
) {
  if (field === 'splitFor') return isSameSplit(firstVersion.splitFor, secondVersion.splitFor)
  if (field === 'recipient')
    return firstVersion.recipient?.memberId === secondVersion.recipient?.memberId
  if (field === 'date')
    return dateToTimestamp(firstVersion.date) === dateToTimestamp(secondVersion.date)
  return deepEqual(firstVersion[field], secondVersion[field])
}

/** Returns the fields whose value in `wanted` differs from at least one of the versions. */
export const findDifferentFields = (
  fields: readonly TransactionInputField[],
  wanted: TransactionInput,
  versions: readonly TransactionVersion[],
) =>
  fields.filter((field) => versions.some((version) => !hasSameFieldValue(field, wanted, version)))

/** Returns the fields that the user has corrected since the payment was sent or recorded. */
export function findCorrectedFields(
  transaction: TransactionInput,
  previousVersion: TransactionVersion,
  isFromChat: boolean,
) {
  // The members' shares belong to different amounts, so comparing them makes no sense.
  if (isFromChat && previousVersion.amount !== transaction.amount) return []
  return findDifferentFields(
    isFromChat ? CHAT_FIELDS : (Object.keys(transaction) as TransactionInputField[]),
    transaction,
    [previousVersion],
  )
}
