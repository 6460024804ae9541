import { sumHundredths, toHundredths } from '@/core/money/hundredths'
import { ServerError } from '@/core/server/ServerError'
import type { TransactionVersion } from './findCorrectedFields'
import { isSameSplit } from './isSameSplit'
import { requestTransaction } from './requestTransaction'
import type { TransactionInput } from './serverTransaction'
import { type TransactionFields, toUpdateInput } from './transactionFields'

interface EditedTransaction {
  id: string
  isGroup?: boolean | null
  /** The transaction before the user edited it. */
  read?: TransactionVersion | null
  /** Earlier edits by the same user that the server has not confirmed. */
  pending: readonly TransactionFields[]
}

const hasMatchingShares = (
  amount: TransactionVersion['amount'],
  shares: TransactionInput['budgets' | 'splitFor'],
): boolean =>
  !shares?.length ||
  sumHundredths(shares.map((share) => toHundredths(share?.amount ?? 0))) ===
    toHundredths(amount ?? 0)

/**
 * Converts the edited fields to the server's input. If the server needs more than the edited fields, such as the
 * complete list of tags, loads the current transaction first. Rejects if the bill has changed since the user divided
 * it.
 */
export async function buildTransactionUpdate(
  { id, isGroup, read: previousVersion, pending: pendingEdits }: EditedTransaction,
  editedFields: TransactionFields,
): Promise<TransactionInput> {
  const input = toUpdateInput(editedFields, previousVersion?.tags)
  const needsRecipient = previousVersion?.type === 'SEND_MONEY' && !editedFields.recipient
  const isDivided =
    editedFields.splitFor?.length || (editedFields.budgets?.length && !editedFields.amount)
  if (!previousVersion || !(needsRecipient || input.tags || isDivided)) return input
  const current = await requestTransaction({ id, isGroup })
  if (!current) return input

  // Without this check, members who were removed from the bill in the meantime would have to pay again.
  const isKnownBill =
    !editedFields.splitFor?.length ||
    [previousVersion, ...pendingEdits, editedFields].some(({ splitFor }) =>
      isSameSplit(splitFor, current.splitFor),
    )
  const amount = editedFields.amount ?? current.amount
  if (
    !isKnownBill ||
    !hasMatchingShares(amount, editedFields.splitFor) ||
    !hasMatchingShares(amount, editedFields.budgets)
  ) {
    throw new ServerError('This bill has changed')
  }

  const update = toUpdateInput(editedFields, current.tags)
  if (!needsRecipient) return update
  const { memberId, memberAvatar, amount: received } = current.recipient ?? {}
  return {
    ...update,
    recipient: { memberId, memberAvatar, amount: editedFields.amount ?? received },
  }
}
