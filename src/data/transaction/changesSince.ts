import { deepEqual } from '@/core/utils/deepEqual'
import { isSameSplit } from './isSameSplit'
import type { TransactionDetail, TransactionInput } from './serverTransaction'

/** Who shares a bill, or gets the money. */
const sharesOf = ({ splitFor, recipient }: Pick<TransactionInput, 'splitFor' | 'recipient'>) =>
  recipient ? [recipient] : splitFor

/**
 * What this try says otherwise than the one before. In the chat that can only be who shares a bill or got
 * money; an amount that was corrected since has been divided anew.
 */
export function changesSince(
  recorded: TransactionDetail,
  sent: TransactionInput | undefined,
  transaction: TransactionInput,
  isFromChat: boolean,
): TransactionInput {
  if (recorded.isDeleted) return {}
  if (isFromChat) {
    const { splitFor, recipient, amount } = transaction
    const isSame = isSameSplit(sharesOf(transaction), sharesOf(sent ?? recorded))
    if (isSame || recorded.amount !== amount) return {}
    return splitFor ? { splitFor } : { recipient }
  }
  if (!sent) return {}
  const fields = Object.keys(transaction) as (keyof TransactionInput)[]
  const changed = fields.filter((field) => !deepEqual(transaction[field], sent[field]))
  return Object.fromEntries(changed.map((field) => [field, transaction[field]]))
}
