import type { Said } from './changedFields'
import { isSameSplit } from './isSameSplit'
import { mergeTags } from './mergeTags'
import { requestTransaction } from './requestTransaction'
import { StaleSplitError } from './StaleSplitError'
import type { TransactionInput } from './serverTransaction'

interface Known {
  id: string
  isGroup?: boolean | null
  /** As it was read and as it was sent since: what the server has is one of these, unless others have changed it. */
  versions: readonly Said[]
  /** What the same person has made of it while this change waited. */
  made?: readonly Said[]
}

const tagsOf = ({ tags }: Said) => tags?.flatMap((tag) => tag ?? []) ?? []

/**
 * The changes that somebody made to a transaction, for what has become of it since, maybe on the same person's
 * other device. Money that was sent names its recipient in every change, and tags are always given whole: what
 * was not changed of them is that of the present transaction.
 */
export async function ontoPresent(
  { id, isGroup, versions, made = [] }: Known,
  changes: TransactionInput,
): Promise<TransactionInput> {
  const needsRecipient = versions[0]?.type === 'SEND_MONEY' && !changes.recipient
  const isDivided = Boolean(changes.splitFor?.length)
  if (!needsRecipient && !changes.tags && !isDivided) return changes
  const present = await requestTransaction({ id, isGroup })
  if (!present) return changes

  const isKnown = [...versions, ...made, changes].some(({ splitFor }) =>
    isSameSplit(splitFor, present.splitFor),
  )
  // Whoever was taken out of the bill meanwhile would pay again.
  if (isDivided && !isKnown) throw new StaleSplitError()

  const { memberId, memberAvatar, amount } = present.recipient ?? {}
  return {
    ...changes,
    tags: changes.tags && mergeTags(versions.map(tagsOf), tagsOf(changes), present.tags),
    recipient: needsRecipient
      ? { memberId, memberAvatar, amount: changes.amount ?? amount }
      : changes.recipient,
  }
}
