import { sum, toHundredths } from '@/core/money/hundredths'
import { ServerError } from '@/core/server/ServerError'
import type { Said } from './changedFields'
import { isSameSplit } from './isSameSplit'
import { requestTransaction } from './requestTransaction'
import type { TransactionInput } from './serverTransaction'
import { type TransactionFields, toInput } from './transactionFields'

interface Origin {
  id: string
  isGroup?: boolean | null
  /** The transaction as the editor has read it. */
  read?: Said | null
  /** Earlier edits of the same user. The server may have them. */
  pending: readonly TransactionFields[]
}

const isDividedInto = (
  amount: Said['amount'],
  shares: TransactionInput['budgets' | 'splitFor'],
): boolean =>
  !shares?.length ||
  sum(shares.map((share) => toHundredths(share?.amount ?? 0))) === toHundredths(amount ?? 0)

/**
 * Builds what an update sends for the edited fields. Some of it depends on the transaction as the server has it now: tags
 * are always sent whole, and money that was sent names its recipient in every update. Shares are only sent for the bill
 * that they were made for.
 */
export async function buildUpdate(
  { id, isGroup, read, pending }: Origin,
  fields: TransactionFields,
): Promise<TransactionInput> {
  const input = toInput(fields, read?.tags)
  const needsRecipient = read?.type === 'SEND_MONEY' && !fields.recipient
  const isDivided = fields.splitFor?.length || (fields.budgets?.length && !fields.amount)
  if (!read || !(needsRecipient || input.tags || isDivided)) return input
  const present = await requestTransaction({ id, isGroup })
  if (!present) return input

  // Without this check, a member who was taken out of the bill meanwhile would pay again.
  const isKnownBill =
    !fields.splitFor?.length ||
    [read, ...pending, fields].some(({ splitFor }) => isSameSplit(splitFor, present.splitFor))
  const amount = fields.amount ?? present.amount
  if (
    !isKnownBill ||
    !isDividedInto(amount, fields.splitFor) ||
    !isDividedInto(amount, fields.budgets)
  ) {
    throw new ServerError('This bill has changed')
  }

  const update = toInput(fields, present.tags)
  if (!needsRecipient) return update
  const { memberId, memberAvatar, amount: received } = present.recipient ?? {}
  return { ...update, recipient: { memberId, memberAvatar, amount: fields.amount ?? received } }
}
