import type { MessageType } from '@/core/constants/messageTypes'
import type { LabelKey } from '@/core/translation/keys'
import type { ProfileType } from '@/core/types/accountProfile'
import type { Transaction, TransactionMember } from '@/core/types/transaction'
import { deepEqual } from '@/core/utils/deepEqual'

/** A transaction before and after a change. A new transaction has only `after`. */
export interface TransactionChange {
  before?: Transaction
  after: Transaction
}

export interface ChangedTag {
  name: string
  state: 'unChanged' | 'added' | 'removed'
}

/** Returns the kept, added and removed tags. Returns an empty array if no tag has changed. */
export function getChangedTags({ before, after }: TransactionChange): ChangedTag[] {
  const [oldTags, newTags] = [before?.tags ?? [], after.tags]
  const added = newTags.filter((name) => !oldTags.includes(name))
  const removed = oldTags.filter((name) => !newTags.includes(name))
  if (!before || (!added.length && !removed.length)) return []
  const keptTags = newTags.filter((name) => oldTags.includes(name))
  return [
    ...keptTags.map((name) => ({ name, state: 'unChanged' as const })),
    ...added.map((name) => ({ name, state: 'added' as const })),
    ...removed.map((name) => ({ name, state: 'removed' as const })),
  ]
}

export const isAmountChanged = ({ before, after }: Required<TransactionChange>) =>
  before.amount !== after.amount || before.currency !== after.currency

/**
 * Whether the user has divided an income differently between the jars. Ignores changes of the
 * total, which change all jars automatically.
 */
export const isJarSplitChanged = ({ before, after }: TransactionChange) =>
  before?.amount === after.amount &&
  after.type !== 'EXPENSE' &&
  Boolean(before.budgets?.length) &&
  !deepEqual(before.budgets, after.budgets)

export interface ChangedShare {
  member: TransactionMember
  state: ChangedTag['state']
  oldAmount?: number | null
}

/** Returns each member's share of a bill before and after a change. */
export function getChangedShares({ before, after }: TransactionChange): ChangedShare[] {
  const [oldShares, newShares] = [before?.splitFor, after.splitFor]
  if (!oldShares || !newShares) return []
  const findIn = (shares: readonly TransactionMember[], { memberId }: TransactionMember) =>
    shares.find((share) => share.memberId === memberId)
  const isKept = (member: TransactionMember) => findIn(oldShares, member) !== undefined
  return [
    ...newShares.filter(isKept).map((member) => ({
      member,
      state: 'unChanged' as const,
      oldAmount: findIn(oldShares, member)?.amount,
    })),
    ...newShares
      .filter((member) => !isKept(member))
      .map((member) => ({ member, state: 'added' as const })),
    ...oldShares
      .filter((member) => !findIn(newShares, member))
      .map((member) => ({ member, state: 'removed' as const })),
  ]
}

interface MessageDetails {
  messageType?: MessageType
  profileType?: ProfileType
  chatLabel?: LabelKey
  /** Whether another member made the change. */
  isOtherMember: boolean
}

/** Returns the headline of a transaction's card, and which changes are shown below it. */
export function getChangeSummary(
  { before, after }: Partial<TransactionChange>,
  { messageType, profileType, chatLabel = '', isOtherMember }: MessageDetails,
) {
  const isEdit = messageType === 'EDIT_TRANSACTION' && before !== undefined && after !== undefined
  const isGroupEdit = isEdit && profileType === 'GROUP'
  const hasNewAmount =
    isGroupEdit && after.category === 'group-expense' && after.amount !== before.amount
  const hasNewRecipient =
    isGroupEdit &&
    after.category === 'send-money' &&
    after.recipient?.memberId !== before.recipient?.memberId

  const ownHeadline =
    hasNewAmount || hasNewRecipient ? 'messagesReply.changeInfoSuccess' : chatLabel
  const hasEditHeadline = hasNewAmount || hasNewRecipient || (isEdit && profileType === 'FAMILY')
  return {
    headline: isOtherMember && hasEditHeadline ? 'messagesReply.hasEditedTransaction' : ownHeadline,
    hasNewShares: hasNewAmount || messageType === 'EDIT_TRANSACTION_SPLITBILL',
    hasNewRecipient: hasNewRecipient || messageType === 'EDIT_TRANSACTION_RECIPIENT',
    hasNewJars: profileType !== 'GROUP',
  } as const
}
