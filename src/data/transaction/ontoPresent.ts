import type { Transaction } from '@/core/types/transaction'
import { isSameSplit } from './isSameSplit'
import { mergeTags } from './mergeTags'
import { requestTransaction } from './requestTransaction'
import { StaleSplitError } from './StaleSplitError'
import type { TransactionInput } from './serverTransaction'

/**
 * The changes that somebody made to a transaction as it was `read`, for what has become of it since, maybe on
 * the same person's other device. Money that was sent names its recipient in every change, and tags are always
 * given whole: what was not changed of them is that of the present transaction.
 */
export async function ontoPresent(
  read: Transaction,
  changes: TransactionInput,
): Promise<TransactionInput> {
  const needsRecipient = read.type === 'SEND_MONEY' && !changes.recipient
  const isDivided = Boolean(changes.splitFor?.length)
  if (!needsRecipient && !changes.tags && !isDivided) return changes
  const present = await requestTransaction({ id: read._id, isGroup: changes.isGroup })
  if (!present) return changes

  const isKnown = [read.splitFor, changes.splitFor].some((split) =>
    isSameSplit(split, present.splitFor),
  )
  // Whoever was taken out of the bill meanwhile would pay again.
  if (isDivided && !isKnown) throw new StaleSplitError()

  const { memberId, memberAvatar, amount } = present.recipient ?? {}
  const tags = changes.tags?.flatMap((tag) => tag ?? [])
  return {
    ...changes,
    tags: tags && mergeTags(read.tags, tags, present.tags),
    recipient: needsRecipient
      ? { memberId, memberAvatar, amount: changes.amount ?? amount }
      : changes.recipient,
  }
}
