import { deepEqual } from '@/core/utils/deepEqual'
import type { TransactionDetail, TransactionInput } from './serverTransaction'

type Shares = Pick<TransactionInput, 'splitFor' | 'recipient'>

const sharesOf = ({ splitFor, recipient }: Shares) =>
  [...(splitFor ?? []), recipient].flatMap((share) =>
    share ? [[share.memberId, share.amount]] : [],
  )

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
    const isSame = deepEqual(sharesOf(transaction), sharesOf(sent ?? recorded))
    if (isSame || recorded.amount !== amount) return {}
    return splitFor ? { splitFor } : { recipient }
  }
  if (!sent) return {}
  const fields = Object.keys(transaction) as (keyof TransactionInput)[]
  const changed = fields.filter((field) => !deepEqual(transaction[field], sent[field]))
  return Object.fromEntries(changed.map((field) => [field, transaction[field]]))
}
