import { sum, toHundredths } from '@/core/money/hundredths'
import { type Field, isSame, type Said } from './changedFields'
import { versionsOf } from './findChanges'
import { isSameSplit } from './isSameSplit'
import { mergeTags } from './mergeTags'
import { requestTransaction } from './requestTransaction'
import { StaleSplitError } from './StaleSplitError'
import type { TransactionInput } from './serverTransaction'

interface Known {
  id: string
  isGroup?: boolean | null
  read: Said
  /** What the same person has sent since, whatever came of it. What else the server has is others' doing. */
  tried: readonly Said[]
}

const tagsOf = ({ tags }: Said) => tags?.flatMap((tag) => tag ?? []) ?? []

/**
 * What somebody takes back goes along only if the server has what was tried in its place: others may have set it since.
 */
function findUndone(wanted: TransactionInput, tried: readonly Said[], present: Said) {
  const isThere = (field: Field) =>
    !isSame(field, wanted, present) &&
    tried.some((sent) => field in sent && isSame(field, sent, present))
  const fields = (Object.keys(wanted) as Field[]).filter((field) => {
    // Tags are merged one by one, and shares belong to their amount.
    if (field === 'tags') return true
    const isShares = field === 'budgets' || field === 'splitFor'
    return isThere(isShares && 'amount' in wanted ? 'amount' : field)
  })
  return Object.fromEntries(fields.map((field) => [field, wanted[field]])) as TransactionInput
}

/** Whether shares, if there are any, come to the amount. */
const isWhole = (shares: TransactionInput['budgets' | 'splitFor'], amount: Said['amount']) =>
  !shares?.length ||
  sum(shares.map((share) => toHundredths(share?.amount ?? 0))) === toHundredths(amount ?? 0)

/**
 * The changes that somebody made to a transaction, for what has become of it since, maybe on the same person's
 * other device. Whatever else is `wanted` was tried otherwise and is taken back. Money that was sent names its
 * recipient in every change, and tags are always given whole: what was not changed of them is that of the present
 * transaction.
 */
export async function ontoPresent(
  { id, isGroup, read, tried }: Known,
  changes: TransactionInput,
  wanted = changes,
): Promise<TransactionInput> {
  const isTakenBack = Object.keys(wanted).some((field) => !(field in changes))
  const needsRecipient = read.type === 'SEND_MONEY' && !changes.recipient
  const isDivided = changes.splitFor?.length || (changes.budgets?.length && !changes.amount)
  if (!isTakenBack && !needsRecipient && !changes.tags && !isDivided) return changes
  const present = await requestTransaction({ id, isGroup })
  if (!present) return wanted

  const next = { ...findUndone(wanted, tried, present), ...changes }
  const versions = versionsOf(read, tried)
  // Whoever was taken out of the bill meanwhile would pay again.
  const isKnown =
    !next.splitFor?.length ||
    [...versions, next].some(({ splitFor }) => isSameSplit(splitFor, present.splitFor))
  const total = next.amount ?? present.amount
  if (!isKnown || !isWhole(next.splitFor, total) || !isWhole(next.budgets, total)) {
    throw new StaleSplitError()
  }

  const { memberId, memberAvatar, amount } = present.recipient ?? {}
  return {
    ...next,
    tags: next.tags && mergeTags(versions.map(tagsOf), tagsOf(next), present.tags),
    recipient:
      needsRecipient && !next.recipient
        ? { memberId, memberAvatar, amount: next.amount ?? amount }
        : next.recipient,
  }
}
